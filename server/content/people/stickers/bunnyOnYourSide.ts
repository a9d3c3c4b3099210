import type { StickerPack } from '../StickerPack.ts';

export const bunnyOnYourSide: StickerPack = {
  id: 8,
  name: { ko: '언제나 네 편 토끼', en: 'Bunny on Your Side' },
  about: { ko: '힘이 필요한 친구에게 보내세요.', en: 'Send one to a friend who needs it.' },
  creator: 103,
  price: 45,
  lettering: ['#FFFFFF', '#FFE0F0', '#B0409A'],
  stickers: [
    {
      name: { ko: '파이팅!', en: 'Go, go, go!' },
      design: { toy: '1f430', face: 'happy', friend: '1f4e3' },
      pose: { turn: -7 },
    },
    {
      name: { ko: '할 수 있어', en: 'You can do it' },
      design: { toy: '1f430', face: 'grumpy', friend: '1f4aa' },
    },
    { name: { ko: '자랑스러워', en: 'So proud' }, design: { toy: '1f430', face: 'starry', friend: '1f3c6' } },
    { name: { ko: '참 잘했어', en: 'Well done' }, design: { toy: '1f430', face: 'happy', friend: '1f4af' } },
    { name: { ko: '고마워', en: 'Thank you' }, design: { toy: '1f430', face: 'shy', friend: '1f490' } },
    { name: { ko: '보고 싶어', en: 'Miss you' }, design: { toy: '1f430', face: 'sleepy', friend: '1f48c' } },
    {
      name: { ko: '얼른 나아', en: 'Get well' },
      design: { toy: '1f430', face: 'shy', friend: '1f372', extra: 'scarf' },
    },
    {
      name: { ko: '생일 축하해', en: 'Happy birthday' },
      design: { toy: '1f430', face: 'happy', friend: '1f382', extra: 'party_hat' },
    },
    {
      name: { ko: '천천히 해', en: 'Take it easy' },
      design: { toy: '1f430', face: 'sleepy', friend: '1f343' },
    },
    { name: { ko: '기운 내', en: 'Cheer up' }, design: { toy: '1f430', face: 'smile', friend: '1f308' } },
    {
      name: { ko: '꼭 안아 줄게', en: 'Big hug' },
      design: { toy: '1f430', face: 'love' },
      pose: { burst: 'hearts', squash: 0.1 },
    },
    {
      name: { ko: '넌 최고야', en: "You're a star" },
      design: { toy: '1f430', face: 'wink', friend: '1f31f' },
    },
  ],
};
