import type { UserRedeemInfo } from '@/api/users/records';
import { trackEvent, type EventCategory } from '@/session';

/** Coins of events, in both languages. */
const COINS: Readonly<Record<string, EventCategory>> = {
  파도코인: 'Get_Wave_Coin',
  '파도 코인': 'Get_Wave_Coin',
  'Wave Coin': 'Get_Wave_Coin',
  '부서진 파도 코인': 'Get_Broken_Coin',
  'Eroded Wave Coin': 'Get_Broken_Coin',
};

export function reportRedeem({ type, name, amount, redeemTypeId }: UserRedeemInfo['redeemItem']) {
  if (type === 'pop') trackEvent('Earn_Pop', 'Redeem_Home', redeemTypeId, amount);
  if (type === 'cube') trackEvent('Earn_Cube', 'Redeem_Home', redeemTypeId, amount);
  const coin = type === 'item' ? COINS[name] : undefined;
  if (coin) trackEvent(coin, 'Secret_Code', '', amount);
}
