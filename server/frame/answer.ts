import type { IncomingHttpHeaders } from 'node:http';

const ADDRESS = /^[\w.:[\]-]{1,255}$/;

/** The address by which the player reached the server, '' when the headers make no sense. */
export function originOf(headers: IncomingHttpHeaders): string {
  const { host } = headers;
  if (!host || !ADDRESS.test(host)) return '';
  return `${headers['x-forwarded-proto'] === 'https' ? 'https' : 'http'}://${host}`;
}

/** Pictures, sounds and pages are written as paths; a phone needs the whole address. */
export function addOrigin(json: string, origin: string): string {
  return json.replaceAll('"/cdn/', `"${origin}/cdn/`).replaceAll('"/pages/', `"${origin}/pages/`);
}

class ReadyJson {
  constructor(readonly write: (origin: string) => string) {}
}

/**
 * A member of a reply that writes its own JSON, for lists so long that building them anew is felt. `write` gets the
 * origin for its paths.
 */
export function readyJson<T>(write: (origin: string) => string): T {
  return new ReadyJson(write) as T;
}

/** The answer's text: records also say how it went, lists and single values stand alone. */
export function toJson(reply: unknown, origin: string): string {
  if (reply === undefined) return '{"statusCode":200}';
  if (reply === null || typeof reply !== 'object' || Array.isArray(reply))
    return addOrigin(JSON.stringify(reply), origin);
  const ready = Object.entries(reply).filter(
    (member): member is [string, ReadyJson] => member[1] instanceof ReadyJson,
  );
  const rest = {
    ...('statusCode' in reply ? {} : { statusCode: 200 }),
    ...reply,
    ...Object.fromEntries(ready.map(([key]) => [key, undefined])),
  };
  const written = ready.map(([key, { write }]) => `,${JSON.stringify(key)}:${write(origin)}`);
  return `${addOrigin(JSON.stringify(rest), origin).slice(0, -1)}${written.join('')}}`;
}
