export const snackTimeTexts = {
  en: {
    LabelFeed: 'Feed a bite',
    LabelPouch: 'Pouch %{number}',
  },
  ko: {
    LabelFeed: '한 입 먹이기',
    LabelPouch: '%{number}번 주머니',
  },
} as const;
