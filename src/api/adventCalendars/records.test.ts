import { expect, test } from 'vitest';
import { AdventCalendarDayTimeInfo as Time, DoorStatus, getDoorStatus } from './records';

const gift = { adventCalendarRewardId: 1, rewardedItemId: 0 };

test.each([
  [Time.Past, null, DoorStatus.NotRewarded],
  [Time.Past, gift, DoorStatus.AlreadyRewarded],
  [Time.Present, null, DoorStatus.CanRewarded],
  // A missing value counts as taken.
  [Time.Present, undefined, DoorStatus.AlreadyRewarded],
  [Time.Future, gift, DoorStatus.WillRewarded],
  // A time that the app does not know.
  ['TOMORROW' as Time, null, DoorStatus.WillRewarded],
])('a door with the time %s and the gift %j is %s', (timeInfo, userAdventCalendarReward, status) => {
  expect(getDoorStatus({ timeInfo, userAdventCalendarReward })).toBe(status);
});
