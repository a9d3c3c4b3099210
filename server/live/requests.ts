import { z } from 'zod';
import {
  isCollectionPath,
  isDocumentPath,
  type DocumentRequest,
} from '../../src/platform/documents/protocol.ts';
import type { Hello, PushRequest } from '../../src/platform/live/protocol.ts';

const number = z.number().int().nonnegative();
const name = z.string().min(1).max(100);
const field = z.string().min(1).max(500);
const documentPath = z.string().refine(isDocumentPath);

const query = z.strictObject({
  collection: z.string().refine(isCollectionPath),
  where: z
    .array(
      z.strictObject({
        field,
        operator: z.enum(['==', '<', '<=', '>', '>=', 'in', 'array-contains']),
        value: z.json(),
      }),
    )
    .max(30),
  orderBy: z.array(z.strictObject({ field, direction: z.enum(['asc', 'desc']) })).max(10),
  limit: number.min(1).optional(),
  startAfter: z.array(z.json()).max(11).optional(),
  endBefore: z.array(z.json()).max(11).optional(),
});
const target = z.union([documentPath, query]);

// The writes themselves are checked where they are carried out.
const documentRequest = z.discriminatedUnion('type', [
  z.object({ type: z.literal('listen'), listener: number, target, writer: name }),
  z.object({ type: z.literal('unlisten'), listener: number }),
  z.object({ type: z.literal('read'), read: number, target }),
  z.object({
    type: z.literal('commit'),
    writer: name,
    commit: number,
    writes: z.array(z.unknown()),
    reads: z
      .array(z.object({ path: documentPath, version: number }))
      .max(500)
      .optional(),
  }),
]);

const pushRequest = z.discriminatedUnion('type', [
  z.object({ type: z.literal('received'), messageId: name }),
  z.object({ type: z.enum(['subscribe', 'unsubscribe']), topic: name }),
]);

const hello = z.object({ device: name, token: z.string().max(1000).nullable() });
const frame = z.object({ channel: z.string(), body: z.unknown() });

export const readFrame = (text: string) => frame.parse(JSON.parse(text));
export const readHello = (body: unknown): Hello => hello.parse(body);
export const readPushRequest = (body: unknown): PushRequest => pushRequest.parse(body);
export const readDocumentRequest = (body: unknown) => documentRequest.parse(body) as DocumentRequest;
