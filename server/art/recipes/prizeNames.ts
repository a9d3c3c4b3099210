import { GOODS_KINDS, type GoodsKind } from '../../../src/api/records.ts';
import { describeGoods } from '../../content/describeGoods.ts';
import { still, type Picture } from '../kit/Picture.ts';
import { title } from '../kit/title.ts';
import type { Recipes } from '../Recipe.ts';

/** The name of a prize that a player has just won, such as "Inky Squid" or "200 POP". */
function prizeName(kind: string, ref: string, amount: string, edition: string): Picture {
  const line = { kind: kind as GoodsKind, ref: Number(ref), amount: Number(amount) };
  const name = describeGoods(line, edition === 'kr' ? 'KR' : 'US', Date.now()).title;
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
  [`prize_names/{${GOODS_KINDS.join('|')}}_{}_{}_{kr|us}.png`]: prizeName,
};
