import { keepPicture } from '@/platform/keepPicture';
import { sizedPicture } from './sizedPicture';

export { forgetPictures as emptyPictureMemory } from '@/platform/keepPicture';

export async function preloadPictures(sources: readonly string[], size?: number): Promise<void> {
  await Promise.all(sources.map((source) => keepPicture(size ? sizedPicture(source, size) : source).ready));
}
