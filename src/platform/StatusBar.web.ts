/** Does nothing: a web page has no status bar of its own. */
export const StatusBar: (look: { style?: string; hidden?: boolean; animated?: boolean }) => null = () => null;
