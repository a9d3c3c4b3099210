import { popOfCheckIn, type LoginInformation } from '@/api/users/records';

/** The days of one round of check-ins. After the last day, the next round begins. */
export const CHECK_IN_DAYS = [1, 2, 3, 4, 5] as const;

/** The day of the round, 1 to 5. `continuity` counts the check-ins in a row before today. */
export const findToday = ({ continuity }: LoginInformation) => (continuity % CHECK_IN_DAYS.length) + 1;

export const popOfDay = (day: number) => popOfCheckIn(day - 1);
