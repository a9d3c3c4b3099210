export const snackTimeTexts = {
  en: {
    ScreenAttendance: 'Snack time',
  },
  ko: {
    ScreenAttendance: '간식 시간',
  },
} as const;
