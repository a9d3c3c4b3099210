import sharp from 'sharp';
import type { Picture } from './Picture.ts';
import { gradientDefinitions } from './gradient.ts';
import { SMALL, toyData } from './toyData.ts';

// Many small pictures are asked for at once: painting them side by side, each on one thread, is the fastest.
sharp.concurrency(1);

/** Turns `frame`, a drawing of `picture`, into a complete SVG file of the asked width, with its toys' pictures embedded. */
export async function completeSvg(frame: string, picture: Picture, width = picture.width): Promise<Buffer> {
  const codes = new Set(frame.match(/(?<=href="toy:)[\w.-]+(?=")/g));
  const data = new Map(
    await Promise.all(
      Array.from(
        codes,
        async (code) => [code, await toyData(width > SMALL ? code : `${code}.small`)] as const,
      ),
    ),
  );
  // A toy that is drawn more than once is embedded only once.
  const toys = Array.from(
    data,
    ([code, address]) => `<image id="toy-${code}" width="1" height="1" href="${address}"/>`,
  );
  const body = frame.replace(
    /<image x="([^"]+)" y="([^"]+)" width="([^"]+)" height="([^"]+)" href="toy:([\w.-]+)"\/>/g,
    '<use transform="translate($1,$2) scale($3,$4)" href="#toy-$5"/>',
  );
  const height = Math.max(1, Math.round((picture.height * width) / picture.width));
  return Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${picture.width} ${picture.height}" preserveAspectRatio="none"><defs>${toys.join('')}${gradientDefinitions(frame)}</defs>${body}</svg>`,
  );
}

export async function paintWebp(picture: Picture, width = picture.width): Promise<Buffer> {
  const frames = await Promise.all(picture.frames.map((frame) => completeSvg(frame, picture, width)));
  const [first] = frames;
  if (!first) throw new Error('A picture needs at least one drawing');
  if (frames.length === 1) return sharp(first).webp({ quality: 84, alphaQuality: 80, effort: 1 }).toBuffer();
  const painted = await Promise.all(
    frames.map((frame) => sharp(frame).png({ compressionLevel: 1 }).toBuffer()),
  );
  return sharp(painted, { join: { animated: true } })
    .webp({
      quality: 78,
      alphaQuality: 70,
      effort: 1,
      delay: frames.map(() => picture.frameTime ?? 100),
      loop: 0,
    })
    .toBuffer();
}
