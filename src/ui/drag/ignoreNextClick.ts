/** Does nothing: on phones the end of a drag is not also a click, as it is in browsers. */
export function ignoreNextClick() {}
