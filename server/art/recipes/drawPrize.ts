import type { GoodsKind } from '../../../src/api/records.ts';
import { prizeKindAndAmount, type Reward } from '../../content/Prize.ts';
import { cube, popCoin } from '../kit/coins.ts';
import { FIDGET_SIZE } from '../kit/drawFidget.ts';
import { nested } from '../kit/nested.ts';
import { still, type Picture } from '../kit/Picture.ts';
import { drawItem } from './drawItem.ts';
import { drawAvatar } from './rounds.ts';
import { drawShelf } from './shelves.ts';
import { drawStickerPack } from './stickers.ts';

const drawings: Readonly<Record<GoodsKind, (id: string) => Picture | Promise<Picture>>> = {
  pop: () => still(200, 200, popCoin),
  cube: () => still(200, 200, cube),
  item: async (id) => still(FIDGET_SIZE, FIDGET_SIZE, await drawItem(Number(id))),
  avatar: drawAvatar,
  emoticonPack: drawStickerPack,
  inventory: drawShelf,
};

/** Draws a prize of any kind, with its centre at `x` and `y`. `size`: its longer side. */
export async function drawPrize(reward: Reward, x: number, y: number, size: number): Promise<string> {
  // `ref`: the id of the item, avatar, shelf or sticker pack.
  const { kind, ref } = prizeKindAndAmount(reward);
  const { frames, width, height } = await drawings[kind](String(ref));
  const longest = Math.max(width, height);
  const left = x - (size * width) / longest / 2;
  const top = y - (size * height) / longest / 2;
  return nested(frames[0] ?? '', { x: left, y: top, scale: size / longest });
}
