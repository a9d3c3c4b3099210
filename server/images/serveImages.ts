import type { Readable } from 'node:stream';
import type { FastifyInstance } from 'fastify';
import { UploadRefusal } from '../../src/api/custom/records.ts';
import { originOf } from '../frame/answer.ts';
import { countTry } from '../frame/countTry.ts';
import { findSession, tokenOf } from '../frame/sessions.ts';
import { DAY } from '../store/Clock.ts';
import type { Store } from '../store/Store.ts';
import { fileOf, readBody } from './readForm.ts';
import { reencodePicture } from './reencodePicture.ts';
import { Turns } from './Turns.ts';
import { keepUpload, readUpload, uploadPath } from './uploads.ts';

const MOST_BYTES = 5 * 1024 * 1024;
/** What a form adds to its file. */
const FORM_BYTES = 10_000;
/** How many pictures each player can upload in ten minutes, and in a day. */
const MOST_AT_ONCE = { count: 30, span: 10 * 60_000 };
const MOST_A_DAY = 300;

const NOT_SIGNED_IN = 401;
const { TOO_MANY, TOO_LARGE, NO_PICTURE } = UploadRefusal;

/** Takes the pictures of players at /api/images/uploadImage and shows them below /cdn/uploads/. */
export function serveImages(server: FastifyInstance, store: Store, dataDir: string): void {
  // A picture is read only when its turn has come: otherwise many at once would fill the memory.
  const readers = new Turns(8);
  const reencoders = new Turns(1);
  /**
   * The last upload of each player who is sending: one player's uploads run one after the other, without delaying other players.
   */
  const senders = new Map<number, Promise<unknown>>();

  async function takeInTurn<Taken>(sender: number, work: () => Promise<Taken>): Promise<Taken> {
    const turn = Promise.resolve(senders.get(sender)).then(work, work);
    senders.set(sender, turn);
    try {
      return await turn;
    } finally {
      if (senders.get(sender) === turn) senders.delete(sender);
    }
  }

  /** Returns the name of the stored picture, or the status code of a refusal. */
  async function take(sent: Readable, type: string, sender: number | undefined): Promise<string | number> {
    if (sender === undefined) {
      // Receives the upload and throws it away: a browser reads the refusal only when it has sent everything.
      await readBody(sent, 0);
      return NOT_SIGNED_IN;
    }
    const isTooMany =
      countTry(store, `uploads:${sender}`, MOST_AT_ONCE.span) > MOST_AT_ONCE.count ||
      countTry(store, `uploads-a-day:${sender}`, DAY) > MOST_A_DAY;
    if (isTooMany) {
      await readBody(sent, 0);
      return TOO_MANY;
    }
    const takeOne = async () => {
      const body = await readBody(sent, MOST_BYTES + FORM_BYTES);
      const file = body && fileOf(body, type);
      if (!body || (file && file.length > MOST_BYTES)) return TOO_LARGE;
      const sizes = file && (await reencoders.take(() => reencodePicture(file)));
      return sizes ? keepUpload(store, dataDir, sizes) : NO_PICTURE;
    };
    return takeInTurn(sender, () => readers.take(takeOne));
  }

  void server.register(async (images) => {
    images.addContentTypeParser('multipart/form-data', (_request, sent, done) => done(null, sent));
    images.post('/api/images/uploadImage', async (request, reply) => {
      const type = request.headers['content-type'] ?? '';
      const sender = findSession(store, tokenOf(request.headers))?.uid;
      const taken = type.startsWith('multipart/form-data')
        ? await take(request.body as Readable, type, sender)
        : NO_PICTURE;
      if (typeof taken === 'number') return reply.status(taken).send({ statusCode: taken });
      return reply.send({ originalUrl: originOf(request.headers) + uploadPath(taken) });
    });
  });

  server.get<{ Params: { file: string }; Querystring: { w?: string } }>(
    '/cdn/uploads/:file',
    async (request, reply) => {
      const [, name] = /^([0-9a-f]{32})\.webp$/.exec(request.params.file) ?? [];
      const body = name && (await readUpload(dataDir, name, Number(request.query.w) || undefined));
      if (!body) return reply.callNotFound();
      return reply
        .headers({
          'content-type': 'image/webp',
          'x-content-type-options': 'nosniff',
          'cache-control': 'public, max-age=31536000, immutable',
          'access-control-allow-origin': '*',
        })
        .send(body);
    },
  );
}
