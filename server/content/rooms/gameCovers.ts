import type { CoverImage } from '../../../src/api/games/records.ts';
import { textFor, type Words } from '../Words.ts';

/** The position in this list is the id: append, never insert. Games that players make start with the first cover. */
const covers: readonly { file: string; name: Words }[] = [
  { file: 'dessert', name: { ko: '디저트', en: 'Dessert' } },
  { file: 'snow', name: { ko: '눈 나라', en: 'Snow' } },
  { file: 'seaside', name: { ko: '바닷가', en: 'Seaside' } },
  { file: 'clouds', name: { ko: '구름 위', en: 'Clouds' } },
  { file: 'night', name: { ko: '별밤', en: 'Starry night' } },
  { file: 'blossom', name: { ko: '벚꽃', en: 'Blossom' } },
  { file: 'forest', name: { ko: '가을 숲', en: 'Autumn wood' } },
  { file: 'party', name: { ko: '파티', en: 'Party' } },
];

export const gameCovers = (regionCode: string): CoverImage[] =>
  covers.map(({ file, name }, at) => ({
    id: at + 1,
    type: 1,
    imagePath: `/cdn/games/cover_${file}.jpg`,
    name: textFor(name, regionCode),
  }));

export const gameCover = (id: number, regionCode: string): CoverImage | null =>
  gameCovers(regionCode).find((cover) => cover.id === id) ?? null;
