import { doorCalendarNames, isInSeason, type DoorCalendarName } from '../../home/calendar.ts';
import type { DoorCalendar } from './DoorCalendar.ts';
import { semesterDoors } from './semester.ts';

export { MISSED_DOORS_A_DAY, type DoorCalendar, type DoorGift } from './DoorCalendar.ts';

export const doorCalendars: Readonly<Record<DoorCalendarName, DoorCalendar>> = {
  // Opened doors are stored under this name: it stays, whatever the calendar is about.
  advent: semesterDoors,
};

/** The calendar that an edition has on `day`, a date in Korean time. */
export const doorCalendarOn = (day: string, regionCode: string): DoorCalendarName | undefined =>
  doorCalendarNames.find((name) => isInSeason(name, day, regionCode));
