import { act, render, waitFor } from '@testing-library/react';
import { afterEach, expect, it, vi } from 'vitest';
import { createFrames } from '@/ui/frames';
import { FigurePictures } from './FigurePictures';

afterEach(() => vi.restoreAllMocks());

it('asks once for the pictures of a character that walks on without them, and shows it when the line is back', async () => {
  let isOnline = false;
  const asked = vi.spyOn(window, 'Image').mockImplementation(function () {
    const image = document.createElement('img');
    image.decode = async () => {
      await Promise.resolve();
      if (!isOnline) throw new Error('no line');
    };
    return image;
  });
  const frames = createFrames();
  const { container } = render(
    <FigurePictures frames={frames} pictures={['/stands.png', '/walks.png']} size={120} />,
  );
  const picture = () => getComputedStyle(container.firstElementChild as Element).backgroundImage;
  await act(async () => {
    for (let step = 1; step < 30; step += 1) {
      frames.set(step % 2);
      await Promise.resolve();
    }
    await new Promise((resolve) => setTimeout(resolve));
  });
  expect(asked).toHaveBeenCalledTimes(2);

  isOnline = true;
  window.dispatchEvent(new Event('online'));
  await waitFor(() => expect(picture()).toContain('/walks.png'));
  frames.set(0);
  expect(picture()).toContain('/stands.png');
});
