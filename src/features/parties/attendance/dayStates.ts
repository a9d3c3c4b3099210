import type { SecondAttendanceDay, SecondAttendanceInfo } from '@/api/secondAnniversary/records';

export type DayState = 'taken' | 'today' | 'later';

/** The days with their states. The one after the last taken is today's, if the back end says that one can be taken. */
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
