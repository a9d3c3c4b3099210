export const molesTexts = {
  en: {
    ScreenMoleGame: 'Mole game',
    ScreenMoleGamePoppingTime: 'Mole bonus',
    BasicBonus: 'BASIC BONUS',
    PopBonus: 'POP BONUS',
    MoleGameEndMessage: 'Today’s game has ended. See you tomorrow!',
  },
  ko: {
    ScreenMoleGame: '두더지 게임',
    ScreenMoleGamePoppingTime: '두더지 보너스',
    BasicBonus: '기본 보너스',
    PopBonus: '팝 보너스',
    MoleGameEndMessage: '오늘의 게임은 끝났어요. 내일 다시 만나요!',
  },
} as const;
