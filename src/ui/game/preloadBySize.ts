import { preloadPictures } from '../helpers/pictureMemory';

type Pictures = readonly [size: number, sources: readonly string[]];

/** What a round will show, by its size on screen: for the lobby, where there is time. */
export const preloadBySize = (pictures: readonly Pictures[]): Promise<unknown> =>
  Promise.all(pictures.map(([size, sources]) => preloadPictures(sources, size)));
