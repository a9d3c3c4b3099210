import { prizeTitle } from '../../content/Prize.ts';
import { still, type Picture } from '../kit/Picture.ts';
import { title } from '../kit/title.ts';
import type { Recipes } from '../Recipe.ts';

/** "Inky Squid", "200 POP": what somebody has just won. */
function prizeName(kind: string, number: string, edition: string): Picture {
  const field = kind === 'item' ? 'itemId' : kind;
  const name = prizeTitle({ [field]: Number(number), weight: 0 }, edition === 'kr' ? 'KR' : 'US', Date.now());
  return still(
    880,
    220,
    title(name, 440, 146, {
      size: 110,
      colours: ['#FFFFFF', '#D6F3FF'],
      edge: '#2566D8',
      rim: '#FFFFFF',
      maxWidth: 800,
    }),
  );
}

export const prizeNameRecipes: Recipes = {
  'prize_names/{item|pop|cube}_{}_{kr|us}.png': prizeName,
};
