import { preloadPictures } from '../helpers/pictureMemory';

type Pictures = readonly [size: number, sources: readonly string[]];

/** Loads pictures before they are shown, each in the `size` of its `Picture`. */
export const preloadBySize = (pictures: readonly Pictures[]): Promise<unknown> =>
  Promise.all(pictures.map(([size, sources]) => preloadPictures(sources, size)));
