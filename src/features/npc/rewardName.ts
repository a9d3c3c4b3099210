import type { NpcReward, QuestReward } from '@/api/npc/records';

const MONEY = ['pop', 'cube', 'POP', 'CUBE'];

/** "200 POP", "3 Wave Coin"; a single fidget or avatar goes by its name alone. */
export function rewardName(reward: NpcReward | QuestReward) {
  const { amount, name } = reward;
  const isCounted = amount > 1 || MONEY.includes('type' in reward ? reward.type : reward.rewardType);
  return isCounted ? `${amount} ${name}` : name;
}
