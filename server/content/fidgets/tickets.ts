import { COIN_IDS, TICKET_IDS } from '../../../src/api/items/records.ts';
import { DULL_KEY, MAGIC_KEY } from '../parties/magicKeys.ts';
import type { Words } from '../Words.ts';

/** Something that events hand out and take back: owned like a fidget, never drawn. */
export interface Ticket {
  id: number;
  name: Words;
  about: Words;
}

/** One turn of the birthday machine. */
export const birthdayTicket = 5301;
/** Torn open for what the boards of the new semester hold: one kind for each board. */
export const pinkPhotocard = 6401;
export const bluePhotocard = 6402;
/** One ride on the star train. */
export const rideTicket = TICKET_IDS.ride;
/** What a ride leaves that won nothing; the black hole likes it. */
export const expiredRideTicket = TICKET_IDS.expiredRide;

/**
 * The wave coins stand here twice: once for Korea, once for everybody else. Some replies have no numbers: there analytics
 * know coins and ride tickets by their names alone, which `src/session/reportPrize.ts` has, too.
 */
export const tickets: readonly Ticket[] = [
  {
    id: birthdayTicket,
    name: { ko: '생일 티켓', en: 'Birthday Ticket' },
    about: {
      ko: '케이크 냄새가 솔솔! 3월마다 생일 선물 기계에 넣어요.',
      en: 'It smells of cake. The birthday machine takes it every March.',
    },
  },
  {
    id: MAGIC_KEY,
    name: { ko: '마법 열쇠', en: 'Magic Key' },
    about: { ko: '어떤 문은 이 열쇠만 알아봐요.', en: 'Some doors only answer to this one.' },
  },
  {
    id: DULL_KEY,
    name: { ko: '빛바랜 마법 열쇠', en: 'Dull Magic Key' },
    about: { ko: '여러 개 모으면 다시 빛나요.', en: 'A handful of them shines again.' },
  },
  {
    id: pinkPhotocard,
    name: { ko: '포토카드 A버전', en: 'Photocard A Ver.' },
    about: {
      ko: '문어가 윙크하고 있어요. 새 학기 대잔치에서 뜯어 볼까요?',
      en: 'An octopus winks at you. Tear it open at the New Semester Party!',
    },
  },
  {
    id: bluePhotocard,
    name: { ko: '포토카드 B버전', en: 'Photocard B Ver.' },
    about: { ko: '펭귄의 사인이 들어 있을지도 몰라요.', en: 'A penguin may have signed what is inside.' },
  },
  {
    id: 6501,
    name: { ko: '산호 보석', en: 'Coral Jewel' },
    about: { ko: '거북이가 제일 좋아하는 빨강.', en: "The turtle's favourite red." },
  },
  {
    id: 6502,
    name: { ko: '해초 보석', en: 'Kelp Jewel' },
    about: { ko: '물결 따라 초록으로 흔들려요.', en: 'Sways green with the current.' },
  },
  {
    id: 6503,
    name: { ko: '심해 보석', en: 'Abyss Jewel' },
    about: { ko: '들여다보면 바다가 보여요.', en: 'Look inside and see the sea.' },
  },
  {
    id: COIN_IDS.NORMAL.KR,
    name: { ko: '파도 코인', en: 'Wave Coin' },
    about: { ko: '귀에 대면 파도 소리가 나요.', en: 'Hold it to your ear and hear the surf.' },
  },
  {
    id: COIN_IDS.CRASHED.KR,
    name: { ko: '부서진 파도 코인', en: 'Eroded Wave Coin' },
    about: { ko: '열 개를 모으면 쓸모가 생겨요.', en: 'Ten of them are worth something.' },
  },
  {
    id: COIN_IDS.GOLDEN.KR,
    name: { ko: '황금 파도 코인', en: 'Golden Wave Coin' },
    about: { ko: '해 질 녘 파도를 닮은 금빛이에요.', en: 'Gold like the last wave of the day.' },
  },
  {
    id: COIN_IDS.NORMAL.others,
    name: { ko: '파도 코인', en: 'Wave Coin' },
    about: { ko: '멀리서 밀려온 동전이에요.', en: 'Rolled in with the tide from far away.' },
  },
  {
    id: COIN_IDS.CRASHED.others,
    name: { ko: '부서진 파도 코인', en: 'Eroded Wave Coin' },
    about: { ko: '먼바다에서 모서리를 잃어버렸어요.', en: 'Lost its edges on the open sea.' },
  },
  {
    id: COIN_IDS.GOLDEN.others,
    name: { ko: '황금 파도 코인', en: 'Golden Wave Coin' },
    about: { ko: '먼바다의 노을이 담겨 있어요.', en: 'Keeps a sunset from far away.' },
  },
  {
    id: rideTicket,
    name: { ko: '4주년 토뭉행 승차권', en: 'Anniversary Ride Ticket' },
    about: {
      ko: '가을마다 돌아오는 별빛 열차를 탈 수 있어요.',
      en: 'Good for a ride on the star train, which comes back every autumn.',
    },
  },
  {
    id: expiredRideTicket,
    name: { ko: '만료된 토뭉행 승차권', en: 'Expired Ride Ticket' },
    about: { ko: '블랙홀은 날짜를 보지 않아요.', en: 'The black hole never checks the date.' },
  },
];
