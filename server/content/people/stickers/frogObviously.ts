import type { StickerPack } from '../StickerPack.ts';

export const frogObviously: StickerPack = {
  id: 7,
  name: { ko: '당연히 개구리', en: 'Frog, Obviously' },
  about: { ko: '무슨 말이든 개구리가 하면 맞는 말.', en: 'Everything is truer when a frog says it.' },
  creator: 113,
  price: 50,
  isNew: true,
  lettering: ['#FFFFFF', '#D9FFC2', '#1E7A4C'],
  stickers: [
    {
      name: { ko: '안녕', en: 'Hi there' },
      design: { toy: '1f438', face: 'happy', friend: '1f44b' },
      pose: { turn: -7 },
    },
    { name: { ko: '개굴', en: 'Ribbit' }, design: { toy: '1f438', face: 'smile', friend: '1f3b6' } },
    { name: { ko: '비 온다', en: 'Rain!' }, design: { toy: '1f438', face: 'starry', friend: '2614' } },
    {
      name: { ko: '점프!', en: 'Jump!' },
      design: { toy: '1f438', face: 'happy' },
      pose: { squash: -0.22, burst: 'stars' },
    },
    { name: { ko: '헐', en: 'What?!' }, design: { toy: '1f438', face: 'wow' }, pose: { squash: -0.1 } },
    {
      name: { ko: '완전 좋아', en: 'Love it' },
      design: { toy: '1f438', face: 'love' },
      pose: { burst: 'hearts' },
    },
    { name: { ko: '배고파', en: 'Hungry' }, design: { toy: '1f438', face: 'tongue', friend: '1fab0' } },
    { name: { ko: '싫어', en: 'Nope' }, design: { toy: '1f438', face: 'grumpy' }, pose: { turn: 6 } },
    { name: { ko: '졸려', en: 'Sleepy' }, design: { toy: '1f438', face: 'sleepy', friend: '1f4a4' } },
    {
      name: { ko: '땀난다', en: 'Oh dear' },
      design: { toy: '1f438', face: 'shy' },
      pose: { burst: 'drops' },
    },
    {
      name: { ko: '축하해', en: 'Congrats' },
      design: { toy: '1f438', face: 'happy', friend: '1f389', extra: 'party_hat' },
    },
    { name: { ko: '내가 왕자', en: 'A prince' }, design: { toy: '1f438', face: 'wink', extra: 'crown' } },
    {
      name: { ko: '커피 줘', en: 'Need coffee' },
      design: { toy: '1f438', face: 'sleepy', friend: '2615' },
      pose: { squash: 0.12 },
    },
    {
      name: { ko: '공부 중', en: 'Studying' },
      design: { toy: '1f438', face: 'smile', friend: '1f4da', extra: 'graduation' },
    },
    { name: { ko: '미안', en: 'Sorry' }, design: { toy: '1f438', face: 'shy', friend: '1f490' } },
    {
      name: { ko: '잘 자', en: 'Good night' },
      design: { toy: '1f438', face: 'sleepy', friend: '1f319', extra: 'night_cap' },
    },
  ],
};
