export { BalanceChip, type Balance } from './BalanceChip';
export { GetMoney } from './GetMoney';
export { playOnce } from './playOnce';
export { PrizeReveal } from './PrizeReveal';
export { RewardPicture } from './RewardPicture';
export { RewardReveal, type PaidReward } from './RewardReveal';
export { TurningLight } from './TurningLight';
export { useCountingText } from './useCountingText';
export { useRewardedAd } from './useRewardedAd';
