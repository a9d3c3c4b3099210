import type { StickerPack } from '../StickerPack.ts';

export const honeyBear: StickerPack = {
  id: 13,
  name: { ko: '꿀곰의 고백', en: 'Honey Bear Confesses' },
  about: { ko: '용기가 조금 모자랄 때 꿀곰이 대신 말해요.', en: 'When you need a bear to say it for you.' },
  creator: 113,
  price: 45,
  lettering: ['#FFFFFF', '#FFE3A0', '#8A4A12'],
  stickers: [
    { name: { ko: '좋아해', en: 'I like you' }, design: { toy: '1f43b', face: 'shy', friend: '1f339' } },
    {
      name: { ko: '꿀 줄게', en: 'Have my honey' },
      design: { toy: '1f43b', face: 'happy', friend: '1f36f' },
    },
    { name: { ko: '두근두근', en: 'Ba-dum' }, design: { toy: '1f43b', face: 'love', friend: '1f493' } },
    { name: { ko: '보고 싶어', en: 'Miss you' }, design: { toy: '1f43b', face: 'sleepy', friend: '1f4ad' } },
    {
      name: { ko: '영화 볼래?', en: 'Movie night?' },
      design: { toy: '1f43b', face: 'wink', friend: '1f37f' },
    },
    { name: { ko: '질투 나', en: 'Jealous' }, design: { toy: '1f43b', face: 'grumpy', friend: '1f4a2' } },
    { name: { ko: '쪽', en: 'Kiss' }, design: { toy: '1f43b', face: 'love', friend: '1f48b' } },
    {
      name: { ko: '네 거야', en: 'All yours' },
      design: { toy: '1f43b', face: 'happy', friend: '1f381', extra: 'bow' },
    },
    { name: { ko: '우리의 날', en: 'Our day' }, design: { toy: '1f43b', face: 'happy', friend: '1f382' } },
    {
      name: { ko: '언제까지나', en: 'Forever' },
      design: { toy: '1f43b', face: 'starry', friend: '1f48d' },
      pose: { burst: 'hearts' },
    },
  ],
};
