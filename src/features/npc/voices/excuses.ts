import type { NpcKind } from '../cards/cardsOf';
import { oneOf, type Lines } from '@/i18n/oneOf';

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
};

export const excuseOf = (kind: NpcKind) => oneOf(excuses[kind] ?? { ko: [], en: [] });
