import type { CatTennisInfo } from '@/api/catTennis';
import { SCREEN_WIDTH } from '@/ui';
import { preloadBySize } from '@/ui/game';
import { MET_SIZE } from '../rules/TennisBall';
import { HELD_SIZE } from '../rules/TennisRacket';
import { LABEL } from './TennisCourt';
import { CAT } from './TennisMatch';

/** While the player still looks at the lobby: the match begins on its court. */
export function preloadCourt({ uiResources: ui }: CatTennisInfo): Promise<unknown> {
  return preloadBySize([
    [SCREEN_WIDTH, [ui.backgroundImage]],
    [CAT.size, [ui.catImage]],
    [MET_SIZE, [ui.ballImage, ui.goldenBallImage]],
    [HELD_SIZE, [ui.racketImage]],
    [LABEL.width, [ui.perfectImage, ui.goodImage, ui.missImage]],
  ]);
}
