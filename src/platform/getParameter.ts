/** The parameters in the page's address, such as `?frame=off`; always empty on a phone. */
const parameters = new URLSearchParams(typeof document === 'undefined' ? '' : document.location.search);

export function getParameter(name: string) {
  return parameters.get(name) ?? undefined;
}
