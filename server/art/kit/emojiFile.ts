import { createRequire } from 'node:module';
import path from 'node:path';

const folder = path.join(
  path.dirname(createRequire(import.meta.url).resolve('@lobehub/fluent-emoji-3d/package.json')),
  'assets',
);

/** The path of a toy's picture. `code` is the code point of its emoji. */
export function emojiFile(code: string): string {
  if (!/^[0-9a-f]{2,6}(-[0-9a-f]{2,6})*$/.test(code)) throw new Error(`No toy is called ${code}`);
  return path.join(folder, `${code}.webp`);
}
