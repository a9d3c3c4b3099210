import type { NpcReward } from '../../src/api/npc/records.ts';
import type { Goods } from '../store/Goods.ts';
import type { Weighted } from './chances.ts';
import { itemById } from './items.ts';
import { fidgetPicture, rewardPicture } from './pictures.ts';

/** POP, cubes or one fidget: exactly one of the three. */
export interface Prize extends Weighted {
  pop?: number;
  cube?: number;
  itemId?: number;
}

export function prizeGoods({ pop, cube, itemId }: Prize): Goods {
  return { pop, cube, items: itemId === undefined ? [] : [{ itemId }] };
}

/** The prize as NPCs hand it over. */
export function npcReward({ pop, cube, itemId }: Prize, regionCode: string, now: number): NpcReward {
  if (itemId !== undefined) {
    const name = itemById(itemId, regionCode, now)?.name ?? '';
    return { type: 'item', amount: 1, itemId, name, imagePath: fidgetPicture(itemId) };
  }
  const type = cube === undefined ? 'pop' : 'cube';
  const name = cube === undefined ? 'POP' : regionCode === 'KR' ? '큐브' : 'Cube';
  return { type, amount: pop ?? cube ?? 0, itemId: null, name, imagePath: rewardPicture(type) };
}

/** What a winner tells others: "10 Cubes", "Melonfloat". */
export function prizeTitle({ pop, cube, itemId }: Prize, regionCode: string, now: number): string {
  if (itemId !== undefined) return itemById(itemId, regionCode, now)?.name ?? '';
  if (cube === undefined) return `${pop ?? 0} POP`;
  return regionCode === 'KR' ? `큐브 ${cube}개` : `${cube} ${cube === 1 ? 'Cube' : 'Cubes'}`;
}
