import { expect, it } from 'vitest';
import { Crank, type CrankStep } from './Crank';

function build() {
  const count = { clicks: 0, stirs: 0, full: 0, angle: 0 };
  const crank = new Crank();
  const add = (step?: CrankStep) => {
    if (!step) return;
    count.clicks += Number(step.clicks);
    count.stirs += Number(step.stirsCapsules);
    count.full += Number(step.isFullTurn);
    count.angle = step.angle;
  };
  const drag = (...places: number[]) => {
    crank.grab({ x: 0, y: 0 });
    for (const x of places) add(crank.move({ x, y: 0 }));
    add(crank.release());
  };
  return { count, drag };
}
const steps = (to: number, by = 2) => Array.from({ length: to / by }, (_, i) => (i + 1) * by);

it.each([
  ['one long move', [130], { clicks: 1, stirs: 1, full: 0, angle: 130 }],
  ['a steady full turn', steps(400), { clicks: 18, stirs: 2, full: 1, angle: 360 }],
  [
    'a move forth and back, each of which turns the crank forwards',
    [100, 20],
    { clicks: 2, stirs: 1, full: 0, angle: 180 },
  ],
  ['tiny moves, which add up', [0.6, 1.2, 1.8, 2.4], { clicks: 0, stirs: 0, full: 0, angle: 2.4 }],
  ['one move beyond a full turn', [500], { clicks: 1, stirs: 0, full: 1, angle: 360 }],
  ['a tap without a move', [], { clicks: 0, stirs: 0, full: 0, angle: 0 }],
])('turns and clicks by the distance that a finger moves: %s', (_name, places, expected) => {
  const { count, drag } = build();
  drag(...places);
  expect({ ...count, angle: Math.round(count.angle * 10) / 10 }).toEqual(expected);
});

it('completes a turn that is released near its end, and otherwise stays where it is', () => {
  const { count, drag } = build();
  drag(300);
  expect(count).toMatchObject({ angle: 300, full: 0 });
  drag(45);
  expect(count).toMatchObject({ angle: 360, full: 1 });
  drag(200);
  expect(count.full).toBe(1);
});
