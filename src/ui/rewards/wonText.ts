import { i18n, isEndWithConsonant } from '@/i18n';

/** "You Won Melonfloat!" In Korean, the particle after the name depends on the name's last letter. */
export const wonText = (itemName: string) =>
  i18n.t(isEndWithConsonant(itemName) ? 'SemesterReward' : 'SemesterReward2', { itemName });
