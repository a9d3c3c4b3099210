import type { AquariumDrawResources } from '../../../src/api/aquarium/records.ts';
import { secretChance } from './aquariums.ts';
import { aquariumPicture } from '../pictures.ts';

const numbered = (name: string, count: number, ending = '') =>
  Array.from({ length: count }, (_, i) => aquariumPicture(`${name}_${i}${ending}`));

/** For the aquarium's prize draw: the player gives a turtle three jewels, and it calls a fidget out of the ice. */
export const summonPictures: AquariumDrawResources = {
  AquariumDrawAsset: {
    BG: aquariumPicture('lagoon_background'),
    prevButton: aquariumPicture('back'),
    percent: aquariumPicture('percent'),
    drawButton: aquariumPicture('draw_kr'),
    drawUS: aquariumPicture('draw_us'),
    drawPercent: secretChance,
    changeEffect: aquariumPicture('glow'),
    touch: aquariumPicture('touch_kr'),
    touchUS: aquariumPicture('touch_us'),
    badgeKR: aquariumPicture('hidden_kr'),
    badgeUS: aquariumPicture('hidden_us'),
    confirm: aquariumPicture('confirm_kr'),
    confirmUS: aquariumPicture('confirm_us'),
  },
  AquariumTurtleAsset: numbered('turtle', 3),
  AquariumCostAsset: numbered('slot', 9),
  AquariumCostDAsset: numbered('jewel', 3),
  disabledCostItem: numbered('jewel', 3, '_gone'),
  BubbleAsset: numbered('bubbles', 4),
  TurtleChangeAsset: numbered('ice', 2),
  // The app does not show these two.
  BlowAsset: [],
  BubbleDrawAsset: [],
};
