import { execFileSync } from 'node:child_process';

/** The names of fields, each with the fields of its value, or `true`. */
interface Fields {
  [name: string]: Fields | true;
}

/** See listEndpoints.mjs. */
interface KnownEndpoint {
  input: Fields | true;
  extras?: Fields;
  isExtra: boolean;
}

export interface ApiRequest {
  method: string;
  /** Begins with `/api`, or with the back end's address. */
  url: string;
  /** The JSON that was sent, '' without any. */
  body: string;
}

/**
 * How a back end differs from the local one if its operator knows only the protocol: it sends nothing that is marked `@extra`
 * in the records, sends null for empty lists, and refuses requests with fields that it does not know.
 */
export class AnotherBackEnd {
  private readonly endpoints: Record<string, KnownEndpoint> = JSON.parse(
    execFileSync(process.execPath, ['tests/anotherBackEnd/listEndpoints.mjs'], { encoding: 'utf8' }),
  );

  /** False for an endpoint that only the local back end has: others answer with 404. */
  has(request: ApiRequest): boolean {
    return !this.endpoints[routeOf(request)]?.isExtra;
  }

  /** Names what this back end does not know in a request: `POST /shop/buyPopV2: price`. Undefined if it knows all. */
  findRefusal(request: ApiRequest): string | undefined {
    const route = routeOf(request);
    const endpoint = this.endpoints[route];
    // An uploaded picture: its endpoint is not in the records, and takes a form.
    if (!endpoint) return undefined;
    const { input } = endpoint;
    const query = Object.fromEntries(new URL(request.url, ANY_HOST).searchParams);
    const body: unknown = request.body && JSON.parse(request.body);
    const unknown = [query, body].flatMap((part) => findUnknown(input, part));
    const takesNothing = input !== true && Object.keys(input).length === 0;
    if (takesNothing && request.body) unknown.push('a body');
    return unknown.length > 0 ? `${route}: ${unknown.join(', ')}` : undefined;
  }

  /** The answer of the local back end, without what only that sends, and with null for empty lists. */
  changeAnswer(request: ApiRequest, answer: string): string {
    const endpoint = this.endpoints[routeOf(request)];
    if (!endpoint || !answer) return answer;
    return JSON.stringify(leaveOut(endpoint.extras, JSON.parse(answer)), (_, value: unknown) =>
      Array.isArray(value) && value.length === 0 ? null : value,
    );
  }
}

/** Lets `URL` read addresses without a host. */
const ANY_HOST = 'http://localhost';

/** Names an endpoint as the records do. */
const routeOf = ({ method, url }: ApiRequest) =>
  `${method} ${new URL(url, ANY_HOST).pathname.replace('/api', '')}`;

const isRecord = (value: unknown): value is object => typeof value === 'object' && value !== null;

function findUnknown(known: Fields | true | undefined, value: unknown): string[] {
  if (known === true || !isRecord(value)) return [];
  if (Array.isArray(value)) return value.flatMap((one) => findUnknown(known, one));
  return Object.entries(value).flatMap(([name, part]) =>
    known?.[name] ? findUnknown(known[name], part) : [name],
  );
}

function leaveOut(extras: Fields | true | undefined, value: unknown): unknown {
  if (!extras || extras === true || !isRecord(value)) return value;
  if (Array.isArray(value)) return value.map((one) => leaveOut(extras, one));
  const parts = Object.entries(value).filter(([name]) => extras[name] !== true);
  return Object.fromEntries(parts.map(([name, part]) => [name, leaveOut(extras[name], part)]));
}
