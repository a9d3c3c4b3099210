/**
 * Lets screen readers find only the newest overlay in `host`, or the app if no overlay is open. Many ignore `aria-modal`
 * and would also read what the overlay covers.
 */
export function hideCoveredLayers(host: HTMLElement | null) {
  const top = host?.lastElementChild;
  for (const layer of host?.children ?? []) hide(layer, layer !== top);
  for (const beside of host?.parentElement?.children ?? []) if (beside !== host) hide(beside, !!top);
}

function hide(element: Element, isHidden: boolean) {
  if (isHidden) element.setAttribute('aria-hidden', 'true');
  else element.removeAttribute('aria-hidden');
}
