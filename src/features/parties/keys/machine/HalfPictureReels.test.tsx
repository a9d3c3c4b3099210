import { expect, it } from 'vitest';
import { HalfPictureReels } from './HalfPictureReels';

const pictures = ['fox.png', 'coin.png', 'cube.png'];

function stopAfter(ticks: number, firstDrawImage: string, secondDrawImage: string) {
  const halves = new HalfPictureReels(pictures);
  const prize = { firstDrawImage, secondDrawImage };
  const run = () => {
    for (const reels of [halves.prizes, halves.colours]) reels.advance();
  };
  for (let tick = 0; tick < ticks; tick += 1) run();
  halves.showStopped({ stopped: [0], prize });
  for (let tick = 0; tick < ticks; tick += 1) run();
  halves.showStopped({ stopped: [0, 1], prize });
  run();
  return {
    prizes: halves.prizes.windows.map((window) => halves.prizes.pictures[window.get()]),
    colours: new Set(halves.colours.windows.map((window) => window.get())).size,
  };
}

it('shows matching pictures and colours only after a win, whenever the player stops the reels', () => {
  for (let ticks = 0; ticks < 40; ticks += 1) {
    expect(stopAfter(ticks, 'coin.png', 'coin.png')).toEqual({
      prizes: ['coin.png', 'coin.png'],
      colours: 1,
    });
    expect(stopAfter(ticks, 'coin.png', 'fox.png')).toEqual({ prizes: ['coin.png', 'fox.png'], colours: 2 });
  }
});
