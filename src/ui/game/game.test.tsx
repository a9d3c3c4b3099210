import { expect, it } from 'vitest';
import { dailyPlayAllowance } from './dailyPlayAllowance';
import { GameObject } from './GameObject';
import { limitTo } from './Joystick';
import { addRanks } from './addRanks';

// "none" does not mean free: no play is left today.
it.each([
  [0, 'free', 5],
  [1, 'ad', 5],
  [5, 'ad', 1],
  [6, 'none', 0],
  [9, 'none', 0],
])('after %i plays today, the next one costs "%s", with %i left for an ad', (played, cost, adsLeft) =>
  expect(dailyPlayAllowance(played)).toEqual({ cost, adsLeft }),
);

it.each([
  [
    [100, 100, 90, 80, 80, 70],
    [1, 1, 3, 4, 4, 6],
  ],
  [
    [0, 0],
    [1, 1],
  ],
])('gives players with the points %j the ranks %j', (points, ranks) =>
  expect(addRanks(points, (of) => of).map(({ rank }) => rank)).toEqual(ranks),
);

it('moves a game object in its direction, and centres its sprite on its position', () => {
  const ball = new GameObject(100, 100, 40);
  ball.setVelocity({ speed: 1, degree: 90 });
  ball.update(16);
  ball.size = 20;
  ball.render();
  expect(ball.x).toBeCloseTo(100);
  expect(ball.y).toBeCloseTo(116);
  // The sprite is still 40 high, and is scaled down around its middle.
  expect(ball.sprite.get()).toMatchObject({ y: 96, scale: 0.5 });
  expect(new GameObject(100, 100, { width: 60, height: 20 }).sprite.get()).toMatchObject({ x: 70, y: 90 });
});

it('keeps a joystick within its circle, in the direction of the finger', () => {
  expect(limitTo(65, 30, -40)).toEqual([30, -40]);
  expect(limitTo(65, 300, -400)).toEqual([39, -52]);
});
