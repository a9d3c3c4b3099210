import { expect, it } from 'vitest';
import { Pull } from './Pull';

// The numbers of each pull: how far the finger is below the place where it grabbed the lever, move by move. 1 is the lever's
// whole way down.
it.each([
  ['all the way at once', [[0.5, 1.4]], 1, 1],
  ['almost all the way', [[0.85, 0.9]], 1, 1],
  ['in two pulls', [[0.5], [0.2, 0.45]], 1, 1],
  ['not far enough', [[0.3, 0.85]], 0.85, 0],
  ['down and partly up again', [[0.6, 0.2]], 0.2, 0],
  ['upwards in a second pull, which does not move the lever', [[0.4], [-0.2]], 0.4, 0],
  ['again after it is down', [[1], [0.5, 1]], 1, 1],
])(
  'reports once that the lever is down, and only if it was pulled far enough: %s',
  (_name, pulls, progress, times) => {
    const pull = new Pull();
    let downs = 0;
    for (const distances of pulls) {
      pull.hold();
      for (const distance of distances) if (pull.move(distance)) downs += 1;
    }
    expect([pull.get(), downs]).toEqual([progress, times]);
  },
);
