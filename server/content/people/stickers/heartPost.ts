import type { StickerPack } from '../StickerPack.ts';

export const heartPost: StickerPack = {
  id: 6,
  name: { ko: '하트 우체국', en: 'Heart Post' },
  about: { ko: '마음을 모양대로 보내세요.', en: 'Say it in the right colour.' },
  creator: 103,
  price: 45,
  formerPrice: 60,
  lettering: ['#FFFFFF', '#FFD8E6', '#C2184F'],
  stickers: [
    {
      name: { ko: '많이 좋아해', en: 'So much love' },
      design: { toy: '2764-fe0f', face: 'happy' },
      pose: { particles: 'hearts' },
    },
    { name: { ko: '우린 친구', en: 'Friends' }, design: { toy: '1f49b', face: 'wink' } },
    {
      name: { ko: '보고 싶어', en: 'Miss you' },
      design: { toy: '1f499', face: 'sleepy' },
      pose: { particles: 'drops' },
    },
    {
      name: { ko: '응원해', en: 'Go you' },
      design: { toy: '1f49a', face: 'cat' },
      pose: { particles: 'stars' },
    },
    { name: { ko: '반짝반짝', en: 'Sparkling' }, design: { toy: '1f49c', face: 'starry' } },
    { name: { ko: '미안해', en: 'Sorry' }, design: { toy: '1f494', face: 'shy', friend: '1fa79' } },
    {
      name: { ko: '편지 왔어', en: "You've got mail" },
      design: { toy: '1f48c', face: 'smile' },
      pose: { turn: -8 },
    },
    {
      name: { ko: '심쿵', en: 'Skipped a beat' },
      design: { toy: '1f496', face: 'wow' },
      pose: { squash: -0.1 },
    },
    {
      name: { ko: '고마워', en: 'Thank you' },
      design: { toy: '1f90d', face: 'shy' },
      pose: { particles: 'hearts' },
    },
  ],
};
