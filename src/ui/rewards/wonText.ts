import { i18n, isEndWithConsonant } from '@/i18n';

/** "You Won Melonfloat!" */
export const wonText = (itemName: string) =>
  i18n.t(isEndWithConsonant(itemName) ? 'SemesterReward' : 'SemesterReward2', { itemName });
