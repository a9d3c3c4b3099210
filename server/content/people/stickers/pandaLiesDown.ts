import type { StickerPack } from '../StickerPack.ts';

export const pandaLiesDown: StickerPack = {
  id: 10,
  name: { ko: '누운 판다', en: 'Panda Lies Down' },
  about: { ko: '아무것도 하기 싫은 날의 대변인.', en: 'Speaks for you on days of rest.' },
  creator: 104,
  price: 40,
  lettering: ['#FFFFFF', '#E3E8F5', '#3A3F66'],
  stickers: [
    {
      name: { ko: '5분만 더', en: 'Five more...' },
      design: { toy: '1f43c', face: 'sleepy' },
      pose: { turn: 84 },
    },
    { name: { ko: '귀찮아', en: 'Too lazy' }, design: { toy: '1f43c', face: 'sleepy' }, pose: { turn: -84 } },
    { name: { ko: '월요일이야?', en: 'Monday?' }, design: { toy: '1f43c', face: 'wow', friend: '1f4c5' } },
    { name: { ko: '집에 갈래', en: 'Going home' }, design: { toy: '1f43c', face: 'smile', friend: '1f3e0' } },
    { name: { ko: '대나무 먹자', en: 'Bamboo!' }, design: { toy: '1f43c', face: 'tongue', friend: '1f38d' } },
    {
      name: { ko: '충전 중', en: 'Recharging' },
      design: { toy: '1f43c', face: 'sleepy', friend: '1f50b' },
      pose: { squash: 0.15 },
    },
    { name: { ko: '안 들려', en: 'La la la' }, design: { toy: '1f43c', face: 'happy', extra: 'headphones' } },
    {
      name: { ko: '살려 줘', en: 'Help' },
      design: { toy: '1f43c', face: 'shy' },
      pose: { burst: 'drops', squash: 0.2 },
    },
    {
      name: { ko: '퇴근!', en: "I'm off!" },
      design: { toy: '1f43c', face: 'starry', friend: '1f6f5' },
      pose: { turn: -10 },
    },
    { name: { ko: '안아 줘', en: 'Hug me' }, design: { toy: '1f43c', face: 'love', friend: '1f49e' } },
    {
      name: { ko: '나중에 답할게', en: 'Reply later' },
      design: { toy: '1f43c', face: 'wink', friend: '1f4f1' },
    },
    {
      name: { ko: '완벽한 하루', en: 'Perfect day' },
      design: { toy: '1f43c', face: 'happy', friend: '1f6cb-fe0f' },
    },
  ],
};
