import type { MolePoppingTimeResources } from '@/api/moleGame';
import { SCREEN_WIDTH } from '@/ui';
import { preloadBySize } from '@/ui/game';
import { PUMPKIN_SIZE, CANDY_SIZE, TITLE } from './layout';

/** Loads the bonus screen's pictures at the start of a round, in browsers also its code: the connection may be gone at the end. */
export function preloadBonus(pictures: MolePoppingTimeResources): Promise<unknown> {
  const { background, title, box, popCandyList, touchMessage, earnMessage } = pictures;
  void import('./MoleGamePoppingTimeScreen').catch(() => undefined);
  return preloadBySize([
    [SCREEN_WIDTH, [background, touchMessage, earnMessage]],
    [TITLE.width, [title]],
    [PUMPKIN_SIZE, [box.normal, box.hit, box.final]],
    [CANDY_SIZE.height, popCandyList],
  ]);
}
