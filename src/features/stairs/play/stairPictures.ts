import { StairResourceType, type StairGame } from '@/api/stairGame';
import type { StairType } from '../rules/Stair';
import { STAIR } from './layout';

const RESOURCES: Readonly<Partial<Record<StairType, StairResourceType>>> = {
  Cloud: StairResourceType.CLOUD,
  Broken: StairResourceType.BROKEN,
  Blinking: StairResourceType.BLINKING,
};

/** The pictures of a stair: one, or one for each moment of its falling apart. */
export function framesOf({ stairs }: StairGame, type: StairType): readonly string[] {
  const wanted = RESOURCES[type] ?? StairResourceType.COMMON;
  return stairs.find((entry) => entry.type === wanted)?.imgPaths.split(',') ?? [];
}

interface Decorator {
  imagePath: string;
  height: number;
  /** Above the upper edge of the stair. */
  rise: number;
}

/** What stands on a stair. */
export function decoratorOf(game: StairGame, type: StairType): Decorator | undefined {
  const { height } = STAIR;
  if (type === 'Spiky') return { imagePath: game.spikeImagePath, height, rise: 0.8 * height };
  if (type === 'Coin') return { imagePath: game.coinImagePath, height: 1.5 * height, rise: 1.5 * height };
  if (type === 'CoinBonus')
    return { imagePath: game.coinBonusImagePath, height: 2 * height, rise: 2 * height };
}
