import type { StickerPack } from '../StickerPack.ts';

export const booAfterDark: StickerPack = {
  id: 11,
  name: { ko: '한밤의 부우', en: 'Boo After Dark' },
  about: { ko: '밤에 깨어 있는 사람들끼리.', en: 'For people who are up too late.' },
  creator: 101,
  price: 40,
  formerPrice: 55,
  lettering: ['#FFFFFF', '#DCD3FF', '#4A34A4'],
  stickers: [
    { name: { ko: '부우!', en: 'Boo!' }, design: { toy: '1f47b', face: 'tongue' }, pose: { squash: -0.15 } },
    { name: { ko: '아직 안 자?', en: 'Still up?' }, design: { toy: '1f47b', face: 'wow', friend: '1f989' } },
    {
      name: { ko: '야식 먹자', en: 'Midnight snack' },
      design: { toy: '1f47b', face: 'starry', friend: '1f355' },
    },
    {
      name: { ko: '무서워', en: 'Scared' },
      design: { toy: '1f47b', face: 'shy', friend: '1f383' },
      pose: { burst: 'drops' },
    },
    {
      name: { ko: '네 생각 중', en: 'Thinking of you' },
      design: { toy: '1f47b', face: 'love' },
      pose: { burst: 'hearts' },
    },
    { name: { ko: '투명해졌어', en: 'Invisible' }, design: { toy: '1f47b', face: 'smile', finish: 'ghost' } },
    {
      name: { ko: '신난다', en: 'Dancing' },
      design: { toy: '1f47b', face: 'happy', extra: 'headphones' },
      pose: { turn: 12 },
    },
    {
      name: { ko: '사탕 줘', en: 'Candy, please' },
      design: { toy: '1f47b', face: 'happy', friend: '1f36c' },
    },
    {
      name: { ko: '간다!', en: 'Off I float' },
      design: { toy: '1f47b', face: 'wink', friend: '1f4a8' },
      pose: { turn: -14 },
    },
    {
      name: { ko: '추워', en: 'Chilly' },
      design: { toy: '1f47b', face: 'shy', friend: '2744-fe0f', extra: 'scarf' },
    },
    { name: { ko: '비밀이야', en: "It's a secret" }, design: { toy: '1f47b', face: 'cat', friend: '1f92b' } },
    {
      name: { ko: '좋은 꿈 꿔', en: 'Sweet dreams' },
      design: { toy: '1f47b', face: 'sleepy', friend: '1f319', extra: 'night_cap' },
    },
  ],
};
