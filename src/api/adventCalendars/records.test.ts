import { expect, test } from 'vitest';
import { AdventCalendarDayTimeInfo as Time, DoorStatus, getDoorStatus } from './records';

const gift = { adventCalendarRewardId: 1, rewardedItemId: 0 };

test.each([
  [Time.Past, null, DoorStatus.NotRewarded],
  [Time.Past, gift, DoorStatus.AlreadyRewarded],
  [Time.Present, null, DoorStatus.CanRewarded],
  [Time.Present, undefined, DoorStatus.AlreadyRewarded],
  [Time.Future, gift, DoorStatus.WillRewarded],
  ['TOMORROW' as Time, null, DoorStatus.WillRewarded],
])('a door with the time %s and the gift %j is %s', (timeInfo, userAdventCalendarReward, status) => {
  expect(getDoorStatus({ timeInfo, userAdventCalendarReward })).toBe(status);
});
