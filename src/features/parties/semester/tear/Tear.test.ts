import { expect, it } from 'vitest';
import { Tear } from './Tear';

// `new Tear(10)`: the ticket shows its next picture whenever the finger has moved by 10, which is one notch.

const drag = (tear: Tear, ...places: number[]) => {
  tear.hold(places[0] ?? 0);
  return places.map((x) => [tear.move(x), tear.frame]);
};

it.each([
  ['shows the next picture after each notch', [5, 15, 25, 38], [0, 1, 2, 3]],
  ['closes again when the finger moves back', [5, 35, 15], [0, 3, 1]],
  [
    'stays closed until a finger that has moved to the left is back where it began',
    [50, 20, 45, 55, 65],
    [0, 0, 0, 0, 1],
  ],
  ['stops at the last picture', [0, 79, 150, 145, 75], [0, 7, 8, 8, 7]],
])('%s', (_, places, frames) => {
  expect(drag(new Tear(10), ...places).map(([, frame]) => frame)).toEqual(frames);
});

it('reports each move that tears the ticket further, and none that closes it', () => {
  expect(drag(new Tear(10), 0, 9, 45, 31, 45).map(([hasTorn]) => hasTorn)).toEqual([
    false,
    false,
    true,
    false,
    true,
  ]);
});

it('goes on from the same picture when a finger touches another place, and tears the rest without a finger', () => {
  const tear = new Tear(10);
  drag(tear, 0, 25);
  expect(drag(tear, 95, 105).at(-1)).toEqual([true, 3]);
  let notches = 0;
  while (tear.tearOn()) notches += 1;
  expect([notches, tear.frame]).toEqual([5, 8]);
});
