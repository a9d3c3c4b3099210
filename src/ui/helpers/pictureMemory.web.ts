import { sizedPicture } from './sizedPicture';

export function preloadPictures(sources: readonly string[], size?: number): void {
  for (const source of sources) new Image().src = size ? sizedPicture(source, size) : source;
}

/** A browser frees pictures by itself. */
export function emptyPictureMemory(): void {}
