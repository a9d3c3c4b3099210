export const myItemsTexts = {
  en: {
    LabelReverseOrder: 'Reverse the order',
    LabelPutFidget: 'Put it in',
  },
  ko: {
    LabelReverseOrder: '순서 뒤집기',
    LabelPutFidget: '올려놓기',
  },
} as const;
