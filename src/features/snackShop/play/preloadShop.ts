import type { TycoonGameInfo } from '@/api/tycoonGame';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '@/ui';
import { preloadBySize } from '@/ui/game';
import { BUBBLE, CELL, CUSTOMER, FOOD, TIMER } from './layout';

/** While the player still looks at the lobby: nobody waits for the picture of an order, or at the end for their prize. */
export function preloadShop({
  tycoonGameFoods,
  tycoonGameCustomers,
  tycoonGameUi,
  imageResources,
}: TycoonGameInfo) {
  const icons = tycoonGameFoods.flatMap(({ tycoonGameFoodIcon: icon }) => [
    icon.paleImagePath,
    icon.imagePath,
  ]);
  const moods = tycoonGameCustomers.flatMap(({ tycoonGameCustomerMotions }) =>
    tycoonGameCustomerMotions.slice(0, 3).map(({ imagePath }) => imagePath),
  );
  const { rewardBackground, rewardCharacter, rewardBox, rewardSpeechBubbles } = imageResources;
  // A browser has each screen's code to fetch, and the line may be down by then.
  void import('../prize/TycoonGameRewardScreen').catch(() => undefined);
  return preloadBySize([
    [0.6 * SCREEN_WIDTH, [imageResources.readyDisplay, imageResources.goDisplay]],
    [FOOD.height, tycoonGameFoods.map(({ imagePath }) => imagePath)],
    [CUSTOMER, moods],
    [BUBBLE.width, tycoonGameUi.speechBubbles.split(',')],
    [CELL, icons],
    [TIMER, imageResources.timerImages],
    [SCREEN_WIDTH, [rewardBackground, ...rewardSpeechBubbles]],
    [0.3 * SCREEN_HEIGHT, [rewardCharacter]],
    [0.3 * SCREEN_WIDTH, rewardBox.flatMap(({ closed, open }) => [closed, open])],
  ]);
}
