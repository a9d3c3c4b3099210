import { expect, it } from 'vitest';
import { Spin } from './Spin';

it('stays within the first segment until the prize is known, then turns five times in five seconds and stops on the prize', () => {
  const spin = new Spin(8);
  for (let time = 0; time < 7000; time += 100) expect(spin.step(100)).toBe(false);
  expect(spin.angle).toBe(45);
  spin.stopAt(3);
  let before = spin.angle;
  let frames = 1;
  while (!spin.step(100)) {
    expect(spin.angle).toBeGreaterThan(before);
    before = spin.angle;
    frames += 1;
  }
  expect(frames).toBe(50);
  // In the middle of the third of eight segments.
  expect(spin.angle).toBe(5 * 360 + 112.5);
});
