import type { Readable } from 'node:stream';
import { BadRequest } from '../frame/refuse.ts';

const LONGEST_UPLOAD_MS = 60_000;

/**
 * The whole request body, or undefined if it is larger than `most`. The rest is then received and thrown away: browsers read
 * an answer only when they have sent everything.
 */
export function readBody(sent: Readable, most: number): Promise<Buffer | undefined> {
  return new Promise((resolve, reject) => {
    const giveUp = () => reject(new BadRequest(400, 'the sender has left'));
    if (sent.destroyed) return giveUp();
    const timer = setTimeout(() => sent.destroy(), LONGEST_UPLOAD_MS);
    let chunks: Buffer[] = [];
    let size = 0;
    sent.on('data', (chunk: Buffer) => {
      size += chunk.length;
      if (size <= most) chunks.push(chunk);
      else chunks = [];
    });
    sent.on('end', () => resolve(size <= most ? Buffer.concat(chunks) : undefined));
    sent.on('error', giveUp);
    sent.on('close', () => {
      clearTimeout(timer);
      giveUp();
    });
  });
}

/** The file of a form, undefined when there is none or the form makes no sense. */
export function fileOf(form: Buffer, type: string): Buffer | undefined {
  const [, delimiter] = /\bboundary="?([^";]+)/.exec(type) ?? [];
  let part = delimiter ? form.indexOf(`--${delimiter}`) : -1;
  while (part >= 0) {
    const head = form.indexOf('\r\n\r\n', part);
    const end = form.indexOf(`\r\n--${delimiter}`, head + 4);
    if (head < 0 || end < 0) return undefined;
    if (/\bname="?file\b/.test(form.toString('latin1', part, head))) return form.subarray(head + 4, end);
    part = end + 2;
  }
  return undefined;
}
