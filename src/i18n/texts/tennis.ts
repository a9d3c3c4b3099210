export const tennisTexts = {
  en: {
    ScreenCatTennis: 'Cat Tennis',
    LabelTennisRacket: 'Drag anywhere to move the racket',
    TennisPoints: 'Points',
    TennisGamePopBonusLabel: 'BONUS',
    TennisGameScoreBonusLabel: 'SCORE BONUS',
    GoldenBallZodav: 'GOLDEN BALL',
    TennisEndMessage: 'Today’s match has ended. See you tomorrow!',
  },
  ko: {
    ScreenCatTennis: '고양이 테니스',
    LabelTennisRacket: '아무 데나 끌어서 라켓을 움직여요',
    TennisPoints: 'Points',
    TennisGamePopBonusLabel: '보너스',
    TennisGameScoreBonusLabel: '점수 보너스',
    GoldenBallZodav: '골든볼',
    TennisEndMessage: '오늘의 경기는 끝났어요. 내일 다시 만나요!',
  },
} as const;
