import { TradesAPI } from '@/api/trades';
import type { GiftBox } from '@/api/trades/records';
import { UsersAPI } from '@/api/users';
import { GerRandomRouletteRewardQueryType, type RouletteStatus } from '@/api/users/records';

export interface Extra {
  gift?: GiftBox;
  roulette?: RouletteStatus;
}

const WON = 201;
const OPEN = 200;
/** An extra that nobody can tell of by then is none: the way home must not hang on it. */
const LONGEST_MS = 6000;

/** What waits after a finished trade: a present (Korean edition), else the day's wheel, else nothing. */
export function findExtra(tradeId: number, isKorean: boolean): Promise<Extra> {
  const nothing = new Promise<Extra>((resolve) => setTimeout(() => resolve({}), LONGEST_MS));
  return Promise.race([ask(tradeId, isKorean), nothing]).catch((error: unknown) => {
    console.log('Nobody could tell what waits after the trade:', error);
    return {};
  });
}

async function ask(tradeId: number, isKorean: boolean): Promise<Extra> {
  if (isKorean) {
    const gift = await TradesAPI.checkGiftBox({ tradeId });
    if (gift.statusCode === WON && gift.itemGot)
      return { gift: { ...noGift, ...gift, itemGot: gift.itemGot } };
  }
  const type = GerRandomRouletteRewardQueryType.afterTrade;
  const roulette = await UsersAPI.getDailyRandomRouletteStatus({ type });
  return roulette.statusCode === OPEN ? { roulette } : {};
}

const noGift = { sound: '', locked: '', unlocked: '', giftItemMessage: '' };
