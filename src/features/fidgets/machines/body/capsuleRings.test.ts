import { expect, it } from 'vitest';
import { layCapsules, stirCapsules } from './capsuleRings';

it('keeps every capsule on its ring, however often they are stirred', () => {
  const size = 300;
  const noJitter = () => 0.5;
  const first = layCapsules(17, size, noJitter);
  expect(first.filter(({ ring }) => ring === 0)).toHaveLength(9);
  let places = first;
  for (let step = 0; step < 12; step += 1) places = stirCapsules(places, size, noJitter);
  // Twelve steps of 30 degrees make a full turn.
  places.forEach(({ x, y, zIndex }, i) => {
    expect([x, y]).toEqual([expect.closeTo(first[i]!.x), expect.closeTo(first[i]!.y)]);
    expect(zIndex).toBeGreaterThanOrEqual(1);
  });
});
