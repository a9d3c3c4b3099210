import { expect, it } from 'vitest';
import type { SecondAttendanceDay } from '@/api/secondAnniversary/records';
import { dayStates } from './dayStates';

/** The protocol allows both numbers and strings for `day`. */
const days = (taken: number) =>
  ['1', 2, '3', 4].map((day, at) => ({
    day,
    ...(at < taken && { userAttendance: { id: at } }),
  })) as never as SecondAttendanceDay[];

it.each([
  [0, true, 'today later later later'],
  [2, true, 'taken taken today later'],
  [2, false, 'taken taken later later'],
  [4, true, 'taken taken taken taken'],
])('with %i days taken and `canReceive` %s, the days are "%s"', (taken, canReceive, states) => {
  expect(
    dayStates({ modifiedInfoes: days(taken), canReceive })
      .map(({ state }) => state)
      .join(' '),
  ).toBe(states);
});
