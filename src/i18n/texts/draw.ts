export const drawTexts = {
  en: {
    DrawFidgets: 'Draw Fidgets',
    FidgetsDrawCount: 'Fidgets to draw',
    RequiredPOP: 'Required POP',
    DrawFromCollection: 'Draw from Collection',
    summerGachaGuideText: 'Insert Wave Coin',
    dragGatchaGuideText: 'Turn the lever',
    noCoinSummerGachaGuideText: 'Need more Wave Coins ',
    openBoxSummerGachaGuideText: 'Open Gacha!',
    summerGachaEffectTouchMessage: 'Pour water',
  },
  ko: {
    openBoxSummerGachaGuideText: '캡슐을 열어주세요!',
  },
} as const;
