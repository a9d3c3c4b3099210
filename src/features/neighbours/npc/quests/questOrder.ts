import { QUEST_STATUS, type UserQuest } from '@/api/npc/records';

export const isFinished = ({ status }: UserQuest) => status === QUEST_STATUS.COMPLETED_AWAITING_REWARD;

/** Finished quests that still have to be rewarded come first; rewarded ones are left out. */
export function unrewardedQuests(quests: readonly UserQuest[]): UserQuest[] {
  const open = quests.filter(({ status }) => status !== QUEST_STATUS.REWARD_CLAIMED);
  return [...open.filter(isFinished), ...open.filter((quest) => !isFinished(quest))];
}

/** Whole per cent. Multiplies before it divides: 29 / 100 * 100 is a little less than 29, and would be rounded to 28. */
export const percentOf = ({ currentProgress, quest }: UserQuest) =>
  Math.floor((currentProgress * 100) / Math.max(1, quest.targetProgress));
