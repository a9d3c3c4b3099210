export const drawingTexts = {
  en: {
    ScreenDrawingGame: 'Drawing game',
    DrawingBoard: 'Drawing board',
  },
  ko: {
    ScreenDrawingGame: '그리기 게임',
    DrawingBoard: '그림판',
  },
} as const;
