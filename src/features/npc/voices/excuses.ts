import type { NpcKind } from '../cards/cardsOf';
import { oneOf, type Lines } from './oneOf';

/** What those say whose doors are still closed. */
const excuses: Partial<Record<NpcKind, Lines>> = {
  OfflineReward: {
    ko: [
      '버블 비행기가 아직 덜 말랐어! 조금만 기다려 줘, 대원!',
      '첫 비행에서 세 번 재채기했더니 버블이 세 번 터졌어. 곧 다시 올게!',
      '기장 모자가 자꾸 눈을 덮어. 모자만 고치면 출발이야!',
    ],
    en: [
      "The bubbles are still drying, crew! I'll call you when we fly.",
      'I sneezed three times on the test flight. Three bubbles, gone. Back soon!',
      'My captain’s hat keeps sliding over my eyes. Once it fits, we take off!',
    ],
  },
  ItemExchange: {
    ko: [
      '꺼억. 어제 달을 한 입 먹었더니 배불러. 소화되면 부를게!',
      '지금은 다이어트 중이야. 5분째. 곧 끝나!',
      '배 속 은하수를 청소하는 중이야. 양말이 일곱 짝이나 나왔어.',
    ],
    en: [
      "Burp. I had a bite of the moon yesterday. I'll call you when I'm hungry!",
      "I'm on a diet. It's been five minutes. Nearly over!",
      'Tidying up the galaxy in my tummy. Seven socks so far, none of them mine.',
    ],
  },
};

export const excuseOf = (kind: NpcKind) => oneOf(excuses[kind] ?? { ko: [], en: [] });
