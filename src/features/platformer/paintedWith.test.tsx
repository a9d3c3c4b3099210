import { waitFor } from '@testing-library/react';
import { afterEach, expect, it, vi } from 'vitest';
import { paintedWith } from './paintedWith';

afterEach(() => vi.restoreAllMocks());

it('paints a piece when its picture has come, asks again when the line is back, and paints the next one at once', async () => {
  let isOnline = false;
  const asked = vi.spyOn(window, 'Image').mockImplementation(function () {
    const image = document.createElement('img');
    image.decode = async () => {
      await Promise.resolve();
      if (!isOnline) throw new Error('no line');
      Object.defineProperties(image, { complete: { value: true }, naturalWidth: { value: 300 } });
    };
    return image;
  });
  const addPiece = () => document.body.appendChild(document.createElement('div'));
  const [first, removed, second] = [addPiece(), addPiece(), addPiece()];
  const pictureOf = (element: HTMLElement) => getComputedStyle(element).backgroundImage;
  paintedWith('/cloud.png')(first);
  const wipe = paintedWith('/cloud.png')(removed);
  await new Promise((resolve) => setTimeout(resolve));
  expect(pictureOf(first)).not.toContain('/cloud.png');

  wipe?.();
  isOnline = true;
  window.dispatchEvent(new Event('online'));
  await waitFor(() => expect(pictureOf(first)).toContain('/cloud.png'));
  expect(pictureOf(removed)).not.toContain('/cloud.png');

  paintedWith('/cloud.png')(second);
  expect(pictureOf(second)).toContain('/cloud.png');
  expect(asked).toHaveBeenCalledTimes(2);
});
