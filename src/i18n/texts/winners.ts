export const winnersTexts = {
  en: {
    BillboardText: 'User %{username} won %{itemName}!                 ',
    BillboardModalText: 'won %{itemName}!',
    Congratulate: 'Let’s congratulate!',
    LabelWinners: 'Recent winners',
    NoOneDrawYet: 'No one’s ranked yet, be the first to draw!',
  },
  ko: {
    BillboardText: '%{username}님이 %{itemName}에 당첨되었습니다!                  ',
    BillboardModalText: '%{itemName}에 당첨되었습니다!',
    Congratulate: '축하해주세요 !',
    LabelWinners: '최근 당첨자',
    NoOneDrawYet: '첫 번째 당첨자가 되어보세요!',
  },
} as const;
