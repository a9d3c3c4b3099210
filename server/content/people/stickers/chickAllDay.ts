import type { StickerPack } from '../StickerPack.ts';

export const chickAllDay: StickerPack = {
  id: 12,
  name: { ko: '삐약이 24시', en: 'Chick All Day Long' },
  about: { ko: '하루에 할 말 스물네 마디가 다 있어요.', en: 'Twenty-four things to say in a day.' },
  creator: 104,
  price: 70,
  formerPrice: 90,
  isNew: true,
  lettering: ['#FFFFFF', '#FFF3A8', '#C77700'],
  stickers: [
    {
      name: { ko: '좋은 아침', en: 'Morning!' },
      design: { toy: '1f425', face: 'happy', friend: '2600-fe0f' },
    },
    { name: { ko: '씻는 중', en: 'Washing up' }, design: { toy: '1f425', face: 'happy', friend: '1f6bf' } },
    { name: { ko: '아침 먹자', en: 'Breakfast' }, design: { toy: '1f425', face: 'happy', friend: '1f95e' } },
    {
      name: { ko: '지각이다', en: "I'm late!" },
      design: { toy: '1f425', face: 'wow', friend: '23f0' },
      pose: { burst: 'drops' },
    },
    { name: { ko: '버스야', en: 'On the bus' }, design: { toy: '1f425', face: 'smile', friend: '1f68c' } },
    {
      name: { ko: '도착!', en: "I'm here!" },
      design: { toy: '1f425', face: 'happy', friend: '1f4cd' },
      pose: { burst: 'stars' },
    },
    { name: { ko: '수업 중', en: 'In class' }, design: { toy: '1f425', face: 'smile', extra: 'graduation' } },
    { name: { ko: '점심시간', en: 'Lunch time' }, design: { toy: '1f425', face: 'tongue', friend: '1f359' } },
    { name: { ko: '뭐 해?', en: "What's up?" }, design: { toy: '1f425', face: 'wink', friend: '1f440' } },
    { name: { ko: '심심해', en: 'Bored' }, design: { toy: '1f425', face: 'sleepy' }, pose: { squash: 0.2 } },
    { name: { ko: '간식이다', en: 'Snack!' }, design: { toy: '1f425', face: 'starry', friend: '1f36a' } },
    { name: { ko: '졸려', en: 'So sleepy' }, design: { toy: '1f425', face: 'sleepy', friend: '1f4a4' } },
    {
      name: { ko: '끝났다!', en: 'All done!' },
      design: { toy: '1f425', face: 'happy', extra: 'party_hat' },
      pose: { burst: 'stars' },
    },
    { name: { ko: '놀자', en: "Let's play" }, design: { toy: '1f425', face: 'happy', friend: '1f3ae' } },
    { name: { ko: '이겼다', en: 'I won!' }, design: { toy: '1f425', face: 'starry', friend: '1f3c6' } },
    { name: { ko: '졌다', en: 'I lost' }, design: { toy: '1f425', face: 'shy' }, pose: { burst: 'drops' } },
    {
      name: { ko: '우산 챙겨', en: 'Take an umbrella' },
      design: { toy: '1f425', face: 'smile', friend: '2602-fe0f' },
    },
    {
      name: { ko: '저녁 뭐야?', en: "What's for dinner?" },
      design: { toy: '1f425', face: 'tongue', friend: '1f35b' },
    },
    {
      name: { ko: '산책 가자', en: "Let's walk" },
      design: { toy: '1f425', face: 'happy', friend: '1f45f' },
      pose: { turn: -8 },
    },
    {
      name: { ko: '사랑해', en: 'Love you' },
      design: { toy: '1f425', face: 'love' },
      pose: { burst: 'hearts' },
    },
    { name: { ko: 'ㅋㅋㅋ', en: 'Ha ha ha' }, design: { toy: '1f425', face: 'happy' }, pose: { turn: 14 } },
    { name: { ko: '숙제 중', en: 'Homework' }, design: { toy: '1f425', face: 'smile', friend: '1f4dd' } },
    {
      name: { ko: '목욕 시간', en: 'Bath time' },
      design: { toy: '1f425', face: 'happy', extra: 'swim_ring' },
    },
    {
      name: { ko: '잘 자', en: 'Good night' },
      design: { toy: '1f425', face: 'sleepy', friend: '1f319', extra: 'night_cap' },
    },
  ],
};
