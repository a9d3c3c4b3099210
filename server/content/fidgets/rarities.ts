import { RARITY_INFO_ID, type RarityInfo } from '../../../src/api/items/records.ts';
import type { Rarity } from './Fidget.ts';
import { rarityBackground, rarityBadge } from '../pictures.ts';

const colours: Record<Rarity, string> = {
  COMMON: '#95A1C6',
  RARE: '#4AA8FF',
  EPIC: '#A66BFF',
  UNIQUE: '#FF8A3D',
  LEGENDARY: '#FFC21A',
  LIMITED: '#FF5A7A',
  FAIRY: '#3ED6B5',
};

export const rarities = Object.fromEntries(
  Object.entries(colours).map(([name, color]) => {
    const id = RARITY_INFO_ID[name as Rarity];
    return [
      name,
      { id, name, color, backgroundImagePath: rarityBackground(id), badgeImagePath: rarityBadge(id) },
    ];
  }),
) as Record<Rarity, RarityInfo>;
