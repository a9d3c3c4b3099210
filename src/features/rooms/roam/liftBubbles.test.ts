import { expect, it } from 'vitest';
import { liftBubbles } from './liftBubbles';

it('lifts a speech bubble only where it would cover another one', () => {
  const stand = (uid: number, x: number, y = 0) => ({ uid, x, y });
  expect(
    liftBubbles([stand(1, 100), stand(2, 190), stand(3, 300), stand(4, 600), stand(5, 120, 300)]),
  ).toEqual(
    // By player, how far the bubble is raised.
    {
      1: 0,
      2: 74,
      3: 0,
      4: 0,
      5: 0,
    },
  );
});
