import { afterEach, expect, it, vi } from 'vitest';
import { emptyPictureMemory, preloadPictures } from './pictureMemory';

/** Fakes the browser's `Image`. Returns the list of the addresses that were requested. */
function fakeImages(isOnline = () => true) {
  const requested: string[] = [];
  vi.stubGlobal(
    'Image',
    class {
      src = '';
      decode() {
        requested.push(this.src);
        return isOnline() ? Promise.resolve() : Promise.reject(new Error('no connection'));
      }
    },
  );
  return requested;
}

afterEach(() => {
  emptyPictureMemory();
  vi.unstubAllGlobals();
});

it('requests a picture again only if it failed to load', async () => {
  let isOnline = false;
  const requested = fakeImages(() => isOnline);
  await preloadPictures(['mole']);
  isOnline = true;
  await preloadPictures(['mole']);
  await preloadPictures(['mole', 'hammer']);
  expect(requested).toEqual(['mole', 'mole', 'hammer']);
});

it('forgets the pictures that were used longest ago', async () => {
  const requested = fakeImages();
  await preloadPictures(['mole', 'hammer']);
  for (let other = 0; other < 500; other += 1) await preloadPictures(['hammer', `other ${other}`]);
  await preloadPictures(['mole']);
  expect(requested.filter((name) => !name.startsWith('other'))).toEqual(['mole', 'hammer', 'mole']);
});
