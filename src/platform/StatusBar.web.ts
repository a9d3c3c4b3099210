/** A page has no bar of its own to colour. */
export const StatusBar: (look: { style?: string; hidden?: boolean; animated?: boolean }) => null = () => null;
