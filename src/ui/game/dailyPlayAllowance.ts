import { PLAYS_A_DAY } from '@/api/records';

/** What the next play costs after `played` plays today, and how many plays the player can still get by watching an ad. */
export function dailyPlayAllowance(played: number, limit = PLAYS_A_DAY) {
  const adsLeft = Math.max(0, Math.min(limit - 1, limit - played));
  if (played <= 0) return { cost: 'free', adsLeft } as const;
  return { cost: adsLeft > 0 ? 'ad' : 'none', adsLeft } as const;
}
