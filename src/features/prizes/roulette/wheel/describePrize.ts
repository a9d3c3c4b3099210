import { RouletteRewardType, type RouletteResult } from '@/api/users/records';
import { i18n } from '@/i18n';
import type { ReceivedReward } from '@/ui/rewards';

const kinds = {
  [RouletteRewardType.COIN]: 'pop',
  [RouletteRewardType.CUBE]: 'cube',
  [RouletteRewardType.FIDGET]: 'item',
} as const;

/** The prize as `RewardReveal` shows it. */
export function describePrize({
  rewardType,
  rewardAmount,
  rewardItemName = '',
  rewardImagePath,
}: RouletteResult): {
  reward: ReceivedReward;
  text: string;
} {
  const type = kinds[rewardType] ?? 'item';
  const name = { pop: 'POP', cube: i18n.t(rewardAmount === 1 ? 'Cube' : 'Cubes'), item: rewardItemName }[
    type
  ];
  return {
    reward: { type, name, imagePath: rewardImagePath },
    text: i18n.t('dailyRouletteReward', { rewardAmount, reward: name }),
  };
}
