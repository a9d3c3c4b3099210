import { isKoreanEdition } from '../../../../src/platform/locale/contract.ts';
import { bluePhotocard, pinkPhotocard } from '../../fidgets/tickets.ts';
import type { DoorCalendar } from './DoorCalendar.ts';
import { better, last, usual } from './gifts.ts';

/** The gifts of an ordinary door. The photocards among them draw prizes at the same party. */
const usualWithPhotocard = (itemId: number) => usual(itemId, itemId % 2 ? pinkPhotocard : bluePhotocard);

export const semesterDoors: DoorCalendar = {
  title: { ko: '두근두근 달력', en: 'Semester Calendar' },
  banner: ['1f381', '1f3a7'],
  place: (regionCode) =>
    isKoreanEdition(regionCode)
      ? { scenery: 'sakura', toys: ['1f338', '1f392'] }
      : { scenery: 'day', toys: ['1f392', '1f68c'] },
  doors: [
    {
      friend: '1f430',
      songTitle: { ko: '♪ 첫날의 깡충 행진곡', en: '♪ First Day Hop' },
      gifts: usualWithPhotocard(191),
    },
    {
      friend: '1f43b',
      songTitle: { ko: '♪ 가방이 너무 커', en: '♪ My Backpack Is a Bear' },
      gifts: usualWithPhotocard(192),
    },
    {
      friend: '1f43b-200d-2744-fe0f',
      songTitle: { ko: '♪ 미끄럼틀 왈츠', en: '♪ Waltz on the Slide' },
      gifts: usualWithPhotocard(193),
    },
    {
      friend: '1f98a',
      songTitle: { ko: '♪ 짝꿍에게', en: '♪ To Whoever Sits Beside Me' },
      gifts: usualWithPhotocard(194),
    },
    {
      friend: '1f438',
      songTitle: { ko: '♪ 비 오는 날 급식', en: '♪ Rainy Lunch Break' },
      gifts: usualWithPhotocard(195),
    },
    { friend: '1f43c', songTitle: { ko: '♪ 졸린 5교시', en: '♪ Fifth Period Lullaby' }, gifts: better(198) },
    {
      friend: '1f42f',
      songTitle: { ko: '♪ 운동장 한 바퀴', en: '♪ Once Around the Yard' },
      gifts: usualWithPhotocard(196),
    },
    {
      friend: '1f437',
      songTitle: { ko: '♪ 매점으로 뛰어!', en: '♪ Run to the Snack Bar!' },
      gifts: usualWithPhotocard(197),
    },
    {
      friend: '1f428',
      songTitle: { ko: '♪ 5분만 더', en: '♪ Five More Minutes' },
      gifts: usualWithPhotocard(191),
    },
    {
      friend: '1f981',
      songTitle: { ko: '♪ 발표는 떨려', en: '♪ Even Lions Get Shy' },
      gifts: usualWithPhotocard(192),
    },
    {
      friend: '1f431',
      songTitle: { ko: '♪ 창가 자리', en: '♪ Window Seat' },
      gifts: usualWithPhotocard(193),
    },
    {
      friend: '1f42d',
      songTitle: { ko: '♪ 지우개 가루 산맥', en: '♪ Eraser Crumb Mountains' },
      gifts: better(199),
    },
    {
      friend: '1f436',
      songTitle: { ko: '♪ 숙제는 내가 안 먹었어', en: '♪ I Did Not Eat the Homework' },
      gifts: usualWithPhotocard(194),
    },
    {
      friend: '1f42e',
      songTitle: { ko: '♪ 우유 당번', en: '♪ Milk Monitor' },
      gifts: usualWithPhotocard(195),
    },
    {
      friend: '1f439',
      songTitle: { ko: '♪ 볼이 빵빵한 점심', en: '♪ Lunch in Both Cheeks' },
      gifts: usualWithPhotocard(196),
    },
    {
      friend: '1f435',
      songTitle: { ko: '♪ 철봉에서 본 하늘', en: '♪ Upside Down Sky' },
      gifts: usualWithPhotocard(197),
    },
    { friend: '1f43a', songTitle: { ko: '♪ 무지개 실내화', en: '♪ Rainbow Slippers' }, gifts: better(200) },
    { friend: '1f419', songTitle: { ko: '♪ 다 함께 앙코르!', en: '♪ Everybody, Encore!' }, gifts: last },
  ],
};
