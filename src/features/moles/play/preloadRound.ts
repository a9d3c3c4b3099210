import type { MoleGameInfo } from '@/api/moleGame';
import { preloadPictures, SCREEN_HEIGHT, SCREEN_WIDTH } from '@/ui';
import { CHARACTER, HAMMER, HOLE, MAGICIAN_SIZE, MESSAGE, STARS } from './layout';
import { castPictures } from './pictures';

/** While the player still looks at the lobby: a mole that cannot be seen is gone before its picture has come. */
export function preloadRound({ characterInfoList, uiResources: ui }: MoleGameInfo): Promise<unknown> {
  const pictures: readonly (readonly [size: number, sources: readonly string[]])[] = [
    [SCREEN_WIDTH, [ui.inGameBackgroundImage]],
    [SCREEN_HEIGHT, [ui.floorImage]],
    [HOLE.width, [ui.hole.back, ui.hole.front]],
    [CHARACTER, [...castPictures(characterInfoList).all, ui.hitMark]],
    [HAMMER, [ui.hammer]],
    [MAGICIAN_SIZE, Object.values(ui.magician)],
    [STARS, [ui.dazedImage]],
    [MESSAGE.width, ui.zodavMessages],
  ];
  return Promise.all(pictures.map(([size, sources]) => preloadPictures(sources, size)));
}
