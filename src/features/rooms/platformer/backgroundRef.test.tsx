import { act, render, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi, type MockInstance } from 'vitest';
import { createShownFrame } from '@/ui/frames';
import { FigurePictures } from './FigurePictures';
import { backgroundRef } from './backgroundRef';

let requests: MockInstance<typeof Image>;
let isOnline: boolean;

beforeEach(() => {
  isOnline = false;
  requests = vi.spyOn(window, 'Image').mockImplementation(function () {
    const image = document.createElement('img');
    image.decode = async () => {
      await Promise.resolve();
      if (!isOnline) throw new Error('no connection');
      Object.defineProperties(image, { complete: { value: true }, naturalWidth: { value: 300 } });
    };
    return image;
  });
});
afterEach(() => vi.restoreAllMocks());

const pictureOf = (element: Element) => getComputedStyle(element).backgroundImage;
const reconnect = () => {
  isOnline = true;
  window.dispatchEvent(new Event('online'));
};

it('paints an element once its picture has loaded, and tries again when the connection is back', async () => {
  const addPiece = () => document.body.appendChild(document.createElement('div'));
  const [first, removed, second] = [addPiece(), addPiece(), addPiece()];
  backgroundRef('/cloud.png')(first);
  const stopPainting = backgroundRef('/cloud.png')(removed);
  await new Promise((resolve) => setTimeout(resolve));
  expect(pictureOf(first)).not.toContain('/cloud.png');

  stopPainting?.();
  reconnect();
  await waitFor(() => expect(pictureOf(first)).toContain('/cloud.png'));
  expect(pictureOf(removed)).not.toContain('/cloud.png');

  backgroundRef('/cloud.png')(second);
  expect(pictureOf(second)).toContain('/cloud.png');
  expect(requests).toHaveBeenCalledTimes(2);
});

it('does not request missing pictures again while a character walks, and shows them when the connection is back', async () => {
  const frames = createShownFrame();
  const { container } = render(
    <FigurePictures shownFrame={frames} pictures={['/stands.png', '/walks.png']} size={120} />,
  );
  const picture = () => pictureOf(container.firstElementChild as Element);
  await act(async () => {
    for (let step = 1; step < 30; step += 1) {
      frames.set(step % 2);
      await Promise.resolve();
    }
    await new Promise((resolve) => setTimeout(resolve));
  });
  expect(requests).toHaveBeenCalledTimes(2);

  reconnect();
  await waitFor(() => expect(picture()).toContain('/walks.png'));
  frames.set(0);
  expect(picture()).toContain('/stands.png');
});
