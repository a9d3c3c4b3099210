import { GACHA_EFFECT, type ItemInfo } from '@/api/items/records';
import { eventNow, isSpecialTimeKR, isSpecialTimeUS } from '@/i18n/time';
import { isKoreanEdition } from '@/platform/locale/contract';

type Seasonal = Pick<ItemInfo, 'gachaEffect'>;

const effects: readonly number[] = Object.values(GACHA_EFFECT).filter(
  (effect) => effect !== GACHA_EFFECT.NONE,
);

/** The summer wave is the animation with which a drawn summer fidget appears. The Korean edition shows it some hours earlier. */
const SUMMER_START = {
  KR: Date.parse('2025-08-01T00:00+09:00'),
  others: Date.parse('2025-08-01T17:00+09:00'),
};
const SUMMER_END = { KR: Date.parse('2025-08-28T00:00+09:00'), others: Date.parse('2025-08-28T17:00+09:00') };

export const isSeasonal = ({ gachaEffect }: Seasonal) => effects.includes(gachaEffect);

/** Whether a draw's fidgets are handed to `DrawEffectComponent`, which shows their season's animation if there is one. */
export const mayShowSeasonalEffect = (items: readonly Seasonal[], regionCode: string) =>
  items.some(isSeasonal) &&
  eventNow() > (isKoreanEdition(regionCode) ? SUMMER_START.KR : SUMMER_START.others);

/** Whether the summer wave has not ended yet; `mayShowSeasonalEffect` checks its start. Other seasons have no animation. */
export const mayStillShowWave = (regionCode: string) =>
  isSpecialTimeKR(0, SUMMER_END.KR, regionCode) || isSpecialTimeUS(0, SUMMER_END.others, regionCode);

export const hasSummerWave = ({ gachaEffect }: Seasonal, regionCode: string) =>
  gachaEffect === GACHA_EFFECT.SUMMER_WAVE && mayStillShowWave(regionCode);
