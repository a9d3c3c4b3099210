import type { Prize } from '../Prize.ts';
import { bluePhotocard, pinkPhotocard } from '../fidgets/tickets.ts';
import type { Words } from '../Words.ts';

/** What may lie behind a door: goods, or some fidget of a rarity. */
export type AdventGift = Prize | { rarity: 'RARE' | 'EPIC' | 'UNIQUE'; weight: number };

interface AdventDoor {
  /** Who lives behind it. */
  friend: string;
  /** The day's song. */
  song: Words;
  gifts: readonly AdventGift[];
}

/** Month and day of the first door, in Korea; one more each day. The Korean edition's texts say "March". */
export const adventBegins = (regionCode: string) => (regionCode === 'KR' ? '03-01' : '08-29');

/** A missed door costs an ad. So many a day. */
export const MISSED_DOORS_A_DAY = 3;

/** Worth some 200 POP on average. */
const usual = (itemId: number): AdventGift[] => [
  { pop: 300, weight: 4 },
  { itemId, amount: 3, weight: 3 },
  { itemId: itemId % 2 ? pinkPhotocard : bluePhotocard, amount: 2, weight: 3 },
  { cube: 10, weight: 1 },
  { rarity: 'RARE', weight: 1 },
];

/** Once a week; worth twice as much. */
const better = (itemId: number): AdventGift[] => [
  { pop: 500, weight: 4 },
  { cube: 15, weight: 3 },
  { itemId, amount: 3, weight: 2 },
  { rarity: 'EPIC', weight: 2 },
  { rarity: 'UNIQUE', weight: 1 },
];

const last: readonly AdventGift[] = [
  { pop: 1500, weight: 2 },
  { cube: 50, weight: 2 },
  { rarity: 'UNIQUE', weight: 3 },
];

export const adventDoors: readonly AdventDoor[] = [
  { friend: '1f430', song: { ko: '♪ 첫날의 깡충 행진곡', en: '♪ First Day Hop' }, gifts: usual(191) },
  { friend: '1f43b', song: { ko: '♪ 가방이 너무 커', en: '♪ My Backpack Is a Bear' }, gifts: usual(192) },
  {
    friend: '1f43b-200d-2744-fe0f',
    song: { ko: '♪ 미끄럼틀 왈츠', en: '♪ Waltz on the Slide' },
    gifts: usual(193),
  },
  { friend: '1f98a', song: { ko: '♪ 짝꿍에게', en: '♪ To Whoever Sits Beside Me' }, gifts: usual(194) },
  { friend: '1f438', song: { ko: '♪ 비 오는 날 급식', en: '♪ Rainy Lunch Break' }, gifts: usual(195) },
  { friend: '1f43c', song: { ko: '♪ 졸린 5교시', en: '♪ Fifth Period Lullaby' }, gifts: better(198) },
  { friend: '1f42f', song: { ko: '♪ 운동장 한 바퀴', en: '♪ Once Around the Yard' }, gifts: usual(196) },
  { friend: '1f437', song: { ko: '♪ 매점으로 뛰어!', en: '♪ Run to the Snack Bar!' }, gifts: usual(197) },
  { friend: '1f428', song: { ko: '♪ 5분만 더', en: '♪ Five More Minutes' }, gifts: usual(191) },
  { friend: '1f981', song: { ko: '♪ 발표는 떨려', en: '♪ Even Lions Get Shy' }, gifts: usual(192) },
  { friend: '1f431', song: { ko: '♪ 창가 자리', en: '♪ Window Seat' }, gifts: usual(193) },
  { friend: '1f42d', song: { ko: '♪ 지우개 가루 산맥', en: '♪ Eraser Crumb Mountains' }, gifts: better(199) },
  {
    friend: '1f436',
    song: { ko: '♪ 숙제는 내가 안 먹었어', en: '♪ I Did Not Eat the Homework' },
    gifts: usual(194),
  },
  { friend: '1f42e', song: { ko: '♪ 우유 당번', en: '♪ Milk Monitor' }, gifts: usual(195) },
  { friend: '1f439', song: { ko: '♪ 볼이 빵빵한 점심', en: '♪ Lunch in Both Cheeks' }, gifts: usual(196) },
  { friend: '1f435', song: { ko: '♪ 철봉에서 본 하늘', en: '♪ Upside Down Sky' }, gifts: usual(197) },
  { friend: '1f43a', song: { ko: '♪ 무지개 실내화', en: '♪ Rainbow Slippers' }, gifts: better(200) },
  { friend: '1f419', song: { ko: '♪ 다 함께 앙코르!', en: '♪ Everybody, Encore!' }, gifts: last },
];
