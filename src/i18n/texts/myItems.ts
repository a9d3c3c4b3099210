export const myItemsTexts = {
  en: {
    LabelReverseOrder: 'Turn the order round',
    LabelPutFidget: 'Put it in',
  },
  ko: {
    LabelReverseOrder: '순서 뒤집기',
    LabelPutFidget: '올려놓기',
  },
} as const;
