export const snackShopTexts = {
  en: {
    LabelSnackShop: 'Squishy Snack Shop',
    TycoonCloseWaning: "If you quit now, you won't get a reward. Do you want to quit?",
    Quit: 'Quit ',
    TycoonGamePresentGetMessage: "You've got %{itemName}!",
    TycoonPrizeMessage: "You've got %{name}",
    LabelGuestGift: "The guest's gift: tap it",
    LabelPrizeBox: 'Box %{number}',
    LabelServeNext: 'Serve: %{food}',
    LabelSpecialGuest: 'A special guest!',
  },
  ko: {
    LabelSnackShop: '말랑 간식 가게',
    TycoonCloseWaning: '중간에 그만두면 보상을 받을 수 없습니다. 그만두시겠습니까?',
    Quit: '그만두기',
    TycoonGamePresentGetMessage: '%{itemName}을 받았습니다.',
    TycoonPrizeMessage: '%{name}을 얻었습니다.',
    LabelGuestGift: '손님의 선물 톡톡 두드리기',
    LabelPrizeBox: '%{number}번 상자',
    LabelServeNext: '다음 음식: %{food}',
    LabelSpecialGuest: '특별 손님 등장!',
  },
} as const;
