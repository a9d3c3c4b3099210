import { sizedPicture } from './sizedPicture';

export async function preloadPictures(sources: readonly string[], size?: number): Promise<void> {
  await Promise.allSettled(
    sources.map((source) => {
      const image = new Image();
      image.src = size ? sizedPicture(source, size) : source;
      return image.decode();
    }),
  );
}

/** A browser frees pictures by itself. */
export function emptyPictureMemory(): void {}
