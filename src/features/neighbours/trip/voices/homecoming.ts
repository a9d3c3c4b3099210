import type { Lines } from '@/i18n/oneOf';

/** What the fidget calls out when its bubble bursts. Characters call every player Tamsel. */
export const homecoming: Lines = {
  ko: [
    '짜잔! 나 돌아왔어!',
    '펭솔아, 보고 싶었어!',
    '구름이 간지러워서 혼났네!',
    '선물 가져왔어, 맞혀 봐!',
    '달이랑 하이파이브 했어!',
    '하늘은 넓고 난 말랑해!',
    '펭솔아, 이거 너 주려고 가져왔어!',
    '멀미 안 했다! 조금만 했다!',
    '역시 집이 최고야!',
  ],
  en: [
    "Ta-da! I'm back!",
    'Tamsel, I missed you!',
    'The clouds tickled me all the way!',
    'I brought you something. Guess what!',
    'I gave the moon a high five!',
    'Big sky. Squishy me.',
    'This one is for you!',
    "I wasn't dizzy! Only a little!",
    'There’s no place like home!',
  ],
};
