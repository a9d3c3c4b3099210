import type { StickerPack } from '../StickerPack.ts';
import { stickerMakerOf } from '../stickerMakerOf.ts';

const chick = stickerMakerOf('1f425');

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
    chick('좋은 아침', 'Morning!', { face: 'happy', friend: '2600-fe0f' }),
    chick('씻는 중', 'Washing up', { face: 'happy', friend: '1f6bf' }),
    chick('아침 먹자', 'Breakfast', { face: 'happy', friend: '1f95e' }),
    chick('지각이다', "I'm late!", { face: 'wow', friend: '23f0' }, { particles: 'drops' }),
    chick('버스야', 'On the bus', { face: 'smile', friend: '1f68c' }),
    chick('도착!', "I'm here!", { face: 'happy', friend: '1f4cd' }, { particles: 'stars' }),
    chick('수업 중', 'In class', { face: 'smile', extra: 'graduation' }),
    chick('점심시간', 'Lunch time', { face: 'tongue', friend: '1f359' }),
    chick('뭐 해?', "What's up?", { face: 'wink', friend: '1f440' }),
    chick('심심해', 'Bored', { face: 'sleepy' }, { squash: 0.2 }),
    chick('간식이다', 'Snack!', { face: 'starry', friend: '1f36a' }),
    chick('졸려', 'So sleepy', { face: 'sleepy', friend: '1f4a4' }),
    chick('끝났다!', 'All done!', { face: 'happy', extra: 'party_hat' }, { particles: 'stars' }),
    chick('놀자', "Let's play", { face: 'happy', friend: '1f3ae' }),
    chick('이겼다', 'I won!', { face: 'starry', friend: '1f3c6' }),
    chick('졌다', 'I lost', { face: 'shy' }, { particles: 'drops' }),
    chick('우산 챙겨', 'Take an umbrella', { face: 'smile', friend: '2602-fe0f' }),
    chick('저녁 뭐야?', "What's for dinner?", { face: 'tongue', friend: '1f35b' }),
    chick('산책 가자', "Let's walk", { face: 'happy', friend: '1f45f' }, { turn: -8 }),
    chick('사랑해', 'Love you', { face: 'love' }, { particles: 'hearts' }),
    chick('ㅋㅋㅋ', 'Ha ha ha', { face: 'happy' }, { turn: 14 }),
    chick('숙제 중', 'Homework', { face: 'smile', friend: '1f4dd' }),
    chick('목욕 시간', 'Bath time', { face: 'happy', extra: 'swim_ring' }),
    chick('잘 자', 'Good night', { face: 'sleepy', friend: '1f319', extra: 'night_cap' }),
  ],
};
