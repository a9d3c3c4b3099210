import { expect, it } from 'vitest';
import { TrainWay } from './TrainWay';

it('goes about for two minutes without leaving the screen or sticking to an edge', () => {
  const [right, bottom] = [238, 692];
  // The same dice at each run.
  let seed = 7;
  const random = () => (seed = (seed * 16_807) % 2_147_483_647) / 2_147_483_647;
  const way = new TrainWay({ right, bottom, screenHeight: 844 }, { x: 117, y: 211 }, random);
  let [turns, heights] = [0, new Set<number>()];
  for (let time = 0; time < 120_000; time += 16) {
    const before = way.tilt;
    way.advance(16);
    expect(way.x).toBeGreaterThanOrEqual(0);
    expect(way.x).toBeLessThanOrEqual(right);
    expect(way.y).toBeGreaterThanOrEqual(0);
    expect(way.y).toBeLessThanOrEqual(bottom);
    if (way.tilt !== before) turns += 1;
    heights.add(Math.floor(way.y / 100));
  }
  expect(turns).toBeGreaterThan(12);
  expect(heights.size).toBeGreaterThan(4);
});

it('takes a long pause for a short step', () => {
  const way = new TrainWay({ right: 300, bottom: 600, screenHeight: 844 }, { x: 200, y: 300 });
  way.advance(60_000);
  expect([way.x, way.y]).toEqual([200 - 50 * 0.064, 300 - 60 * 0.064]);
});
