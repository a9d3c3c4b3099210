import type { StickerPack } from '../StickerPack.ts';

export const catReplies: StickerPack = {
  id: 2,
  name: { ko: '고양이의 대답', en: 'Cat Replies' },
  about: { ko: '길게 말할 필요 없어요.', en: 'Why use many words?' },
  creator: 102,
  price: 35,
  formerPrice: 50,
  lettering: ['#FFFFFF', '#FFF0B8', '#C25A00'],
  stickers: [
    { name: { ko: '안녕', en: 'Hi' }, design: { toy: '1f63a' }, pose: { turn: -6 } },
    { name: { ko: '좋아', en: 'Nice' }, design: { toy: '1f638' } },
    { name: { ko: '웃겨', en: 'So funny' }, design: { toy: '1f639' }, pose: { turn: 8 } },
    { name: { ko: '반했어', en: 'Smitten' }, design: { toy: '1f63b' }, pose: { particles: 'hearts' } },
    { name: { ko: '그럴 줄 알았어', en: 'Told you' }, design: { toy: '1f63c' } },
    { name: { ko: '쪽', en: 'Smooch' }, design: { toy: '1f63d' } },
    { name: { ko: '헉', en: 'Gasp' }, design: { toy: '1f640' }, pose: { squash: -0.12 } },
    { name: { ko: '흑흑', en: 'Sob' }, design: { toy: '1f63f' }, pose: { particles: 'drops' } },
    { name: { ko: '흥', en: 'Hmph' }, design: { toy: '1f63e' }, pose: { turn: -6 } },
  ],
};
