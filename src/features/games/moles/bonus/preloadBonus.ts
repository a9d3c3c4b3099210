import type { MolePoppingTimeResources } from '@/api/moleGame';
import { SCREEN_WIDTH } from '@/ui';
import { preloadBySize } from '@/ui/game';
import { BOX, PIECE, TITLE } from './layout';

/** For a round that ends with a pumpkin: the line may be down by then, and a browser has that screen's code to fetch. */
export function preloadBonus(pictures: MolePoppingTimeResources): Promise<unknown> {
  const { background, title, box, popCandyList, touchMessage, earnMessage } = pictures;
  void import('./MoleGamePoppingTimeScreen').catch(() => undefined);
  return preloadBySize([
    [SCREEN_WIDTH, [background, touchMessage, earnMessage]],
    [TITLE.width, [title]],
    [BOX, [box.normal, box.hit, box.final]],
    [PIECE.height, popCandyList],
  ]);
}
