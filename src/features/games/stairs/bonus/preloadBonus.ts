import type { StairGameInfo } from '@/api/stairGame';
import { SCREEN_WIDTH } from '@/ui';
import { preloadBySize } from '@/ui/game';
import { BOX, PIECE, TITLE } from './layout';

/** For whoever has found a bonus coin: the line may be down by the end, and a browser has that screen's code to fetch. */
export function preloadBonus(pictures: StairGameInfo['poppingTimeResources']): Promise<unknown> {
  const { backgroundImage, titleImage, boxImage, popImage } = pictures;
  void import('./PoppingTimeScreen').catch(() => undefined);
  return preloadBySize([
    [SCREEN_WIDTH, [backgroundImage]],
    [TITLE, [titleImage]],
    [BOX, [boxImage]],
    [PIECE, [popImage]],
  ]);
}
