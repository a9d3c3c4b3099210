import type { StairGameInfo } from '@/api/stairGame';
import { SCREEN_WIDTH } from '@/ui';
import { preloadBySize } from '@/ui/game';
import { POUCH_SIZE, COIN_SIZE, TITLE_WIDTH } from './layout';

/** Loads the bonus screen as soon as the player finds the bonus coin: at the end of the climb the connection may be lost. */
export function preloadBonus(pictures: StairGameInfo['poppingTimeResources']): Promise<unknown> {
  const { backgroundImage, titleImage, boxImage, popImage } = pictures;
  void import('./PoppingTimeScreen').catch(() => undefined);
  return preloadBySize([
    [SCREEN_WIDTH, [backgroundImage]],
    [TITLE_WIDTH, [titleImage]],
    [POUCH_SIZE, [boxImage]],
    [COIN_SIZE, [popImage]],
  ]);
}
