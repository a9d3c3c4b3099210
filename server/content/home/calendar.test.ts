import { expect, it } from 'vitest';
import { beginOf, doorCalendarNames, isInSeason, isWithin } from './calendar.ts';

const autumn = { from: '08-29', to: '11-14' };
const winter = { from: '11-15', to: '02-29' };

it.each([
  [autumn, '2027-08-28', false, '2026-08-29'],
  [autumn, '2027-08-29', true, '2027-08-29'],
  [autumn, '2027-11-14', true, '2027-08-29'],
  [autumn, '2027-11-15', false, '2027-08-29'],
  [winter, '2027-11-14', false, '2026-11-15'],
  [winter, '2027-12-31', true, '2027-11-15'],
  [winter, '2028-02-29', true, '2027-11-15'],
  [winter, '2028-03-01', false, '2027-11-15'],
])('%o on %s: isWithin is %s, beginOf is %s', (season, day, isOn, begin) => {
  expect([isWithin(season, day), beginOf(season, day)]).toEqual([isOn, begin]);
});

it.each(['KR', 'US'])('in region %s no two door calendars are open on the same day', (regionCode) => {
  const days = Array.from({ length: 366 }, (_, at) =>
    new Date(Date.UTC(2028, 0, 1 + at)).toISOString().slice(0, 10),
  );
  const overlaps = days.flatMap((day) => {
    const names = doorCalendarNames.filter((name) => isInSeason(name, day, regionCode));
    return names.length > 1 ? [`${day}: ${names.join()}`] : [];
  });
  expect(overlaps).toEqual([]);
});
