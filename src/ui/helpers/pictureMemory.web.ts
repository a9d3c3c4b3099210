import { sizedPicture } from './sizedPicture';

/** Enough for a few games; what is kept is their files, not their pixels. */
const MOST_KEPT = 200;

/** The lately wanted ones last. While an element holds a picture the browser has it at hand, and nobody need ask again. */
const kept = new Map<string, { image: HTMLImageElement; ready: Promise<unknown> }>();

function fetchPicture(address: string) {
  const image = new Image();
  image.src = address;
  return { image, ready: image.decode().catch(() => kept.delete(address)) };
}

async function keep(address: string) {
  const picture = kept.get(address) ?? fetchPicture(address);
  kept.delete(address);
  kept.set(address, picture);
  const [oldest] = kept.keys();
  if (oldest && kept.size > MOST_KEPT) kept.delete(oldest);
  await picture.ready;
}

export async function preloadPictures(sources: readonly string[], size?: number): Promise<void> {
  await Promise.allSettled(sources.map((source) => keep(size ? sizedPicture(source, size) : source)));
}

export function emptyPictureMemory(): void {
  kept.clear();
}
