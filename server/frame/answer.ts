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

/** The answer's text: records also say how it went, lists and single values stand alone. */
export function toJson(reply: unknown): string {
  if (reply === undefined) return '{"statusCode":200}';
  if (reply === null || typeof reply !== 'object' || Array.isArray(reply)) return JSON.stringify(reply);
  return JSON.stringify('statusCode' in reply ? reply : { statusCode: 200, ...reply });
}
