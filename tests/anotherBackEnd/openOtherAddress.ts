import { createServer, request as send, type IncomingMessage, type ServerResponse } from 'node:http';
import { connect, type AddressInfo } from 'node:net';
import { pipeline } from 'node:stream';
import { buffer } from 'node:stream/consumers';
import { AnotherBackEnd } from './AnotherBackEnd';

/**
 * Opens a second address for a local back end, at which it answers as `AnotherBackEnd` and knows no request keys. Pages,
 * pictures and live documents are the same as at its own address.
 */
export async function openOtherAddress(url: string) {
  const { hostname: host, port } = new URL(url);
  const other = new AnotherBackEnd();
  /** What the app has sent although this back end does not know it. */
  const refusals: string[] = [];

  const forward = ({ method, url: path, headers }: IncomingMessage, body: Buffer) =>
    new Promise<IncomingMessage>((resolve, reject) => {
      send({ host, port, method, path, headers }, resolve).on('error', reject).end(body);
    });

  async function answerApi(request: IncomingMessage, response: ServerResponse) {
    const sent = await buffer(request);
    const call = { method: request.method ?? '', url: request.url ?? '', body: String(sent) };
    if (!other.has(call)) return response.writeHead(404).end();
    const refusal = request.headers['idempotency-key']
      ? `${call.method} ${call.url}: the header Idempotency-Key`
      : other.findRefusal(call);
    if (refusal) {
      refusals.push(refusal);
      return response.writeHead(400).end();
    }
    // A packed answer could not be changed.
    delete request.headers['accept-encoding'];
    const reply = await forward(request, sent);
    const answer = other.changeAnswer(call, String(await buffer(reply)));
    const { 'accept-idempotency-key': _key, 'content-length': _length, ...headers } = reply.headers;
    return response.writeHead(reply.statusCode ?? 500, headers).end(answer);
  }

  async function answerFile(request: IncomingMessage, response: ServerResponse) {
    const reply = await forward(request, await buffer(request));
    reply.pipe(response.writeHead(reply.statusCode ?? 500, reply.headers));
  }

  // Without a timeout: a client may send a request just when its idle connection is closed, and get no answer.
  const server = createServer({ keepAliveTimeout: 0 }, (request, response) => {
    const answer = request.url?.startsWith('/api/') ? answerApi : answerFile;
    // The app may end the connection before it has the answer.
    answer(request, response).catch(() => response.destroy());
  });
  server.on('upgrade', ({ method, url: path, rawHeaders }, app, head) => {
    const backEnd = connect(Number(port), host);
    const headers = rawHeaders.map((part, index) => (index % 2 ? `${part}\r\n` : `${part}: `));
    backEnd.write(`${method} ${path} HTTP/1.1\r\n${headers.join('')}\r\n`);
    backEnd.write(head);
    pipeline(app, backEnd, app, () => undefined);
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  return {
    url: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
    refusals,
    close() {
      server.close();
      server.closeAllConnections();
    },
  };
}
