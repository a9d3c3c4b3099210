import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { QUEST_STATUS, type UserQuest } from '@/api/npc/records';
import { Reminders, type ReminderState } from './Reminders';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const quest = (id: number, status: QUEST_STATUS) => ({ quest: { id }, status }) as UserQuest;
const { IN_PROGRESS, COMPLETED_AWAITING_REWARD } = QUEST_STATUS;

function start(state: Partial<ReminderState> = {}) {
  const now = {
    userQuestList: [],
    canClaimOfflineReward: false,
    regionCode: 'US',
    isLoading: false,
    ...state,
  };
  const raised: string[] = [];
  const reminders = new Reminders({
    getState: () => now,
    push: ({ message, deeplink }) => {
      const { title } = message as { title: string };
      raised.push(`${deeplink}${/[가-힣]/.test(title) ? ' ko' : ''}`);
    },
    pictures: { quest: 'quest', trip: 'trip' },
    loadTripReward: async () => {},
  });
  return { now, raised, reminders };
}

it('announces quests completed together in one notice, and does not remind of them afterwards', () => {
  const { now, raised, reminders } = start({ userQuestList: [quest(1, IN_PROGRESS), quest(2, IN_PROGRESS)] });
  reminders.checkCompletions();
  now.userQuestList = [quest(1, COMPLETED_AWAITING_REWARD), quest(2, COMPLETED_AWAITING_REWARD)];
  reminders.checkCompletions();
  reminders.checkCompletions();
  reminders.remindSoon();
  vi.advanceTimersByTime(2000);
  expect(raised).toEqual(['DailyQuest']);
});

it('reminds of quests and a trip two seconds after the start, in the language of the region', () => {
  const { raised, reminders } = start({
    userQuestList: [quest(1, COMPLETED_AWAITING_REWARD)],
    canClaimOfflineReward: true,
    regionCode: 'KR',
  });
  reminders.checkCompletions();
  reminders.remindSoon();
  expect(raised).toEqual([]);
  vi.advanceTimersByTime(2000);
  expect(raised).toEqual(['DailyQuest ko', 'OfflineReward ko']);
});

it.each([
  ['a minute brings no reminders', 60_000, []],
  ['five minutes brings reminders of quests and the trip', 300_000, ['DailyQuest', 'OfflineReward']],
])('an absence of %s', async (_, absence, expected) => {
  const { raised, reminders } = start({
    userQuestList: [quest(1, COMPLETED_AWAITING_REWARD)],
    canClaimOfflineReward: true,
  });
  reminders.leave();
  vi.advanceTimersByTime(absence);
  await reminders.remindAfterReturn();
  vi.advanceTimersByTime(2000);
  expect(raised).toEqual(expected);
});

it('drops pending reminders when another player signs in', () => {
  const { raised, reminders } = start({ canClaimOfflineReward: true });
  reminders.remindSoon();
  reminders.forget();
  vi.advanceTimersByTime(5000);
  expect(raised).toEqual([]);
});
