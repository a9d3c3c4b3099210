export const anniversariesTexts = {
  en: {
    collect10Tickets: 'Collect 10 Keys and exchange them with Dodo.',
  },
  ko: {
    collect10Tickets: '10개를 모아 네로에게 교환 받아보세요.',
  },
} as const;
