/** Phones press nothing when a drag ends. */
export function ignoreNextClick() {}
