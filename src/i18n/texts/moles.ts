export const molesTexts = {
  en: {
    BasicBonus: 'BASIC BONUS',
    PopBonus: 'POP BONUS',
    MoleGameEndMessage: 'Today’s game has ended. See you tomorrow!',
    LabelMoleGame: 'Pop-up Moles',
    LabelMoleHole: 'Hole %{number}',
    LabelMoleEarned: 'You found POP!',
  },
  ko: {
    BasicBonus: '기본 보너스',
    PopBonus: '팝 보너스',
    MoleGameEndMessage: '오늘의 게임은 끝났어요. 내일 다시 만나요!',
    LabelMoleGame: '쏙쏙 두더지',
    LabelMoleHole: '구멍 %{number}',
    LabelMoleEarned: 'POP을 찾았어요!',
  },
} as const;
