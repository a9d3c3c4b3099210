export const goodsTexts = {
  en: {
    NothingFound: 'Nothing found. Try another word.',
    PriceHasChanged: 'The price has changed. Please take another look.',
    NoLongerSold: 'This is not for sale any more.',
    GiftsForFriendsOnly: 'You can send gifts to your friends only.',
  },
  ko: {
    NothingFound: '찾는 상품이 없어요. 다른 말로 찾아보세요.',
    PriceHasChanged: '가격이 바뀌었어요. 다시 확인해 주세요.',
    NoLongerSold: '더 이상 판매하지 않는 상품이에요.',
    GiftsForFriendsOnly: '친구에게만 선물할 수 있어요.',
  },
} as const;
