export const gamesTexts = {
  en: {
    TycoonCloseWaning: "If you quit now, you won't get a reward. Do you want to quit?",
    Quit: 'Quit ',
    TycoonGamePresentGetMessage: "You've got %{itemName}!",
    BasicBonus: 'BASIC BONUS',
    PopBonus: 'POP BONUS',
    MoleGameEndMessage: 'Today’s game has ended. See you tomorrow!',
  },
  ko: {
    TycoonCloseWaning: '중간에 그만두면 보상을 받을 수 없습니다. 그만두시겠습니까?',
    Quit: '그만두기',
    TycoonGamePresentGetMessage: '%{itemName}을 받았습니다.',
    BasicBonus: '기본 보너스',
    PopBonus: '팝 보너스',
    MoleGameEndMessage: '오늘의 게임은 끝났어요. 내일 다시 만나요!',
  },
} as const;
