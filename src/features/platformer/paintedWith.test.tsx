import { afterEach, expect, it, vi } from 'vitest';
import { paintedWith } from './paintedWith';

afterEach(() => vi.restoreAllMocks());

it('paints a piece when its picture has come, asks again when the line is back, and paints the next one at once', () => {
  const asked: HTMLImageElement[] = [];
  vi.spyOn(window, 'Image').mockImplementation(function () {
    const image = document.createElement('img');
    asked.push(image);
    return image;
  });
  const addPiece = () => document.body.appendChild(document.createElement('div'));
  const [first, second] = [addPiece(), addPiece()];
  const pictureOf = (element: HTMLElement) => getComputedStyle(element).backgroundImage;
  paintedWith('/cloud.png')(first);
  const [image] = asked;
  if (!image) throw new Error('Nothing was asked for');
  image.dispatchEvent(new Event('error'));
  const src = vi.spyOn(image, 'src', 'set');
  window.dispatchEvent(new Event('online'));
  expect(src).toHaveBeenCalledWith('/cloud.png');
  expect(pictureOf(first)).not.toContain('/cloud.png');
  image.dispatchEvent(new Event('load'));
  expect(pictureOf(first)).toContain('/cloud.png');

  vi.spyOn(image, 'complete', 'get').mockReturnValue(true);
  vi.spyOn(image, 'naturalWidth', 'get').mockReturnValue(300);
  paintedWith('/cloud.png')(second);
  expect(pictureOf(second)).toContain('/cloud.png');
  expect(asked).toHaveLength(1);
});
