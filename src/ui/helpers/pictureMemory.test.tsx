import { afterEach, expect, it, vi } from 'vitest';
import { emptyPictureMemory, preloadPictures } from './pictureMemory';

/** Answers the addresses that the browser is asked for. */
function watchPictures(isOnline = () => true) {
  const asked: string[] = [];
  vi.stubGlobal(
    'Image',
    class {
      src = '';
      decode() {
        asked.push(this.src);
        return isOnline() ? Promise.resolve() : Promise.reject(new Error('no line'));
      }
    },
  );
  return asked;
}

afterEach(() => {
  emptyPictureMemory();
  vi.unstubAllGlobals();
});

it('asks again only for a picture that did not come', async () => {
  let isOnline = false;
  const asked = watchPictures(() => isOnline);
  await preloadPictures(['mole']);
  isOnline = true;
  await preloadPictures(['mole']);
  await preloadPictures(['mole', 'hammer']);
  expect(asked).toEqual(['mole', 'mole', 'hammer']);
});

it('lets go of the pictures that nobody has wanted for longest', async () => {
  const asked = watchPictures();
  await preloadPictures(['mole', 'hammer']);
  for (let other = 0; other < 500; other += 1) await preloadPictures(['hammer', `other ${other}`]);
  await preloadPictures(['mole']);
  expect(asked.filter((name) => !name.startsWith('other'))).toEqual(['mole', 'hammer', 'mole']);
});
