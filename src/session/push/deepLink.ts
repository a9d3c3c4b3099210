/** Where a link of the app leads and what the screen there is given. */
export interface DeepLink {
  route: string;
  params: object;
}

/** Values are texts; one that begins with a whole number becomes that number. */
function toParams(query: string) {
  const params: Record<string, string | number> = {};
  for (const part of query.split('&')) {
    const [key, value] = part.split('=');
    if (key === undefined || value === undefined) continue;
    const number = /^\s*([+-]?\d+)/.exec(value)?.[1];
    params[key] = number === undefined ? value : Number(number);
  }
  return params;
}

const tabs = ['Home', 'Friends'];

/** Reads `zumple://Route?key=value`; nothing for any other text. */
export function parseDeepLink(url: string | undefined): DeepLink | undefined {
  const [scheme, target] = url?.split('://') ?? [];
  if (scheme !== 'zumple' || target === undefined) return undefined;
  const [route = '', query = ''] = target.split('?');
  const params = toParams(query);
  // Opens the tab: `Friends` alone would open the friends as a screen above the tabs.
  if (tabs.includes(route)) return { route: 'Bottom', params: { screen: route, params } };
  // `screen` names a page of a party. With `initial: false`, closing the page leads to the party's hub.
  return { route, params: 'screen' in params ? { ...params, initial: false } : params };
}

/** The name of the screen that a link brings to the front: within `route`, if that has several. */
export const screenOf = ({ route, params }: DeepLink): unknown =>
  'screen' in params ? params.screen : route;
