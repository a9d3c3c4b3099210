export const stickersTexts = {
  en: {
    LabelRecentStickers: 'Recently sent stickers',
    LabelStickerPack: 'Sticker pack %{number}',
    NoRecentStickers: 'Stickers you send will show up here.',
  },
  ko: {
    LabelRecentStickers: '최근에 보낸 이모티콘',
    LabelStickerPack: '이모티콘 팩 %{number}',
    NoRecentStickers: '보낸 이모티콘이 여기에 모여요.',
  },
} as const;
