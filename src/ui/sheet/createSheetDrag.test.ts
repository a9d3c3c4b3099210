import { expect, test } from 'vitest';
import { createSheetDrag } from './createSheetDrag';

/** Drags along [y, time] points and lets go at the given time. Returns everything that the sheet did. */
function drag(points: readonly (readonly [y: number, time: number])[], releasedAt: number) {
  const done: string[] = [];
  const sheetDrag = createSheetDrag({
    onMove: (offset) => done.push(`at ${offset}`),
    onClose: () => done.push('closed'),
    onSpringBack: () => done.push('back'),
  });
  sheetDrag.begin(500, 0);
  for (const [y, time] of points) sheetDrag.move(y, time);
  sheetDrag.release(releasedAt);
  return done;
}

test.each([
  [
    'a slow drag of 140 points springs back',
    [
      [570, 300],
      [640, 900],
    ],
    1000,
    'back',
  ],
  [
    'a slow drag of 141 points closes the sheet',
    [
      [570, 300],
      [641, 900],
    ],
    1000,
    'closed',
  ],
  [
    'a short flick closes the sheet',
    [
      [520, 16],
      [540, 32],
    ],
    36,
    'closed',
  ],
  [
    'a flick springs back if the finger rests before it lets go',
    [
      [520, 16],
      [560, 32],
    ],
    400,
    'back',
  ],
  [
    'a flick upwards springs back',
    [
      [470, 16],
      [420, 32],
    ],
    36,
    'back',
  ],
  ['a press without a move springs back', [], 50, 'back'],
] as const)('%s', (_, points, releasedAt, end) => {
  const done = drag(points, releasedAt);
  expect(done.at(-1)).toBe(end);
  expect(done.filter((what) => !what.startsWith('at'))).toHaveLength(1);
});

test('a drag upwards leaves the sheet in place', () => {
  expect(drag([[420, 100]], 400)[0]).toBe('at 0');
});
