export const rideTexts = {
  en: {
    ScreenFourthAnniversary: 'Fourth anniversary',
  },
  ko: {
    ScreenFourthAnniversary: '4주년',
  },
} as const;
