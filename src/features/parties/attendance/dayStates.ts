import type { SecondAttendanceDay, SecondAttendanceInfo } from '@/api/secondAnniversary/records';

export type DayState = 'taken' | 'today' | 'later';

/** The days with their states. If `canReceive`, the first day that is not taken yet is today's. */
export function dayStates({
  modifiedInfoes,
  canReceive,
}: Pick<SecondAttendanceInfo, 'modifiedInfoes' | 'canReceive'>): {
  day: SecondAttendanceDay;
  state: DayState;
}[] {
  const next = modifiedInfoes.filter(({ userAttendance }) => userAttendance).length + 1;
  return modifiedInfoes.map((day) => {
    if (day.userAttendance) return { day, state: 'taken' };
    return { day, state: canReceive && Number(day.day) === next ? 'today' : 'later' };
  });
}
