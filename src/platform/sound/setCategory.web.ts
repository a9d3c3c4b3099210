/** A browser page has no silent switch and always mixes. */
export const setCategory = () => undefined;
