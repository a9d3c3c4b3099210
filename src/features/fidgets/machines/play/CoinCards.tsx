import { EVENT_CDN_URL } from '@/api/config';
import type { KujiInfo } from '@/api/kuji/records';
import { SCREEN_WIDTH, useSound, WINDOW_HEIGHT } from '@/ui';
import { TargetItemContainer } from '@/ui/drag';
import { COINS_TOP } from './WaveComponent';

export type MachineCoin = KujiInfo['kujiCostItems'][number]['item'];

interface CoinCardsProps {
  coins: readonly MachineCoin[];
  countOf: (coin: MachineCoin) => number;
  /** How many of a coin one play costs. */
  price: number;
  onInsert: (coin: MachineCoin) => void;
}

/** The coins that a machine takes, each to be carried into it. */
export function CoinCards({ coins, countOf, price, onInsert }: CoinCardsProps) {
  const selectSound = useSound(`${EVENT_CDN_URL}/summerGatcha/sound/coin_select.mp3`);
  return coins.map((coin, i) => (
    <TargetItemContainer
      key={coin.id}
      item={coin}
      userItemCount={{ count: countOf(coin) }}
      disabled={countOf(coin) < price}
      onDragStart={() => selectSound.play()}
      onDragEnd={() => onInsert(coin)}
      containerOffset={{ top: COINS_TOP }}
      customPosition={{ top: BELOW_GUIDE, ...placeOf(i, coins.length) }}
      enableFloating
      floatingIntensity={15}
      floatingSpeed={2800 + i * 200}
      customStyle={{ hideBackground: true }}
      textStyle={{ color: '#FFFFFF', strokeColor: '#1557A8' }}
    />
  ));
}

/** Keeps the coins below the line of text that tells the player what to do. */
const BELOW_GUIDE = 0.032 * WINDOW_HEIGHT;
const CARD = 0.12 * WINDOW_HEIGHT;
/** A single coin lies in the middle, two lie at the sides. */
const placeOf = (i: number, count: number) =>
  count === 1
    ? { left: (SCREEN_WIDTH - CARD) / 2 }
    : i === 0
      ? { left: SCREEN_WIDTH * 0.1 }
      : { right: SCREEN_WIDTH * 0.1 };
