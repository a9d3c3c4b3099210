import type { StickerPack } from '../StickerPack.ts';

export const snackTalk: StickerPack = {
  id: 3,
  name: { ko: '간식이 말했다', en: 'Snack Talk' },
  about: { ko: '배고픈 날에는 조심하세요.', en: 'Do not use while hungry.' },
  creator: 103,
  price: 40,
  lettering: ['#FFFFFF', '#FFE2B8', '#8A4518'],
  stickers: [
    { name: { ko: '부끄러워', en: 'Blush' }, design: { toy: '1f35e', face: 'shy' } },
    { name: { ko: '흔들흔들', en: 'Wobble' }, design: { toy: '1f36e', face: 'wow' }, pose: { turn: 10 } },
    {
      name: { ko: '신나', en: 'Yay' },
      design: { toy: '1f369', face: 'happy' },
      pose: { particles: 'stars' },
    },
    {
      name: { ko: '5분만 더', en: 'Five more minutes' },
      design: { toy: '1f95a', face: 'sleepy' },
      pose: { turn: -14 },
    },
    { name: { ko: '찡긋', en: 'Wink' }, design: { toy: '1f353', face: 'wink' } },
    { name: { ko: '맛있다', en: 'Yummy' }, design: { toy: '1f35c', face: 'tongue' } },
    { name: { ko: '화끈', en: 'Hot-headed' }, design: { toy: '1f336-fe0f', face: 'grumpy' } },
    { name: { ko: '최고야', en: 'The best' }, design: { toy: '1f9cb', face: 'starry' } },
    { name: { ko: '건강하자', en: 'Stay healthy' }, design: { toy: '1f951', face: 'smile' } },
    { name: { ko: '한 입만', en: 'Just one bite' }, design: { toy: '1f36a', face: 'cat' } },
  ],
};
