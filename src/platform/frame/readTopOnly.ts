/**
 * Lets screen readers find only the newest overlay in `host`, and the app beside it once there is none: many of them
 * take no notice of `aria-modal` and would read on in what lies below.
 */
export function readTopOnly(host: HTMLElement | null) {
  const top = host?.lastElementChild;
  for (const layer of host?.children ?? []) hide(layer, layer !== top);
  for (const beside of host?.parentElement?.children ?? []) if (beside !== host) hide(beside, !!top);
}

function hide(element: Element, isHidden: boolean) {
  if (isHidden) element.setAttribute('aria-hidden', 'true');
  else element.removeAttribute('aria-hidden');
}
