/** Browsers stop `requestAnimationFrame` by themselves while their page is hidden. */
export function whileInFront(go: () => void, _rest: () => void) {
  go();
  return () => undefined;
}
