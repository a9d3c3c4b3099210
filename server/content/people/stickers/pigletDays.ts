import type { StickerPack } from '../StickerPack.ts';

export const pigletDays: StickerPack = {
  id: 1,
  name: { ko: '꿀꿀이의 하루', en: 'Piglet Days' },
  about: { ko: '아침부터 밤까지 꿀꿀이로 대답하세요.', en: 'One piglet for every hour of the day.' },
  creator: 101,
  price: 30,
  lettering: ['#FFFFFF', '#FFD3E8', '#D6317F'],
  stickers: [
    {
      name: { ko: '좋은 아침', en: 'Good morning' },
      design: { toy: '1f437', face: 'happy', friend: '2615' },
    },
    { name: { ko: '배고파', en: 'Hungry' }, design: { toy: '1f437', face: 'wow', friend: '1f35c' } },
    { name: { ko: '졸려', en: 'Sleepy' }, design: { toy: '1f437', face: 'sleepy', friend: '1f4a4' } },
    {
      name: { ko: '사랑해', en: 'Love you' },
      design: { toy: '1f437', face: 'love', friend: '1f496' },
      pose: { burst: 'hearts' },
    },
    {
      name: { ko: '축하해', en: 'Hooray' },
      design: { toy: '1f437', face: 'happy', friend: '1f389', extra: 'party_hat' },
    },
    { name: { ko: '공부 중', en: 'Studying' }, design: { toy: '1f437', face: 'smile', friend: '1f4da' } },
    { name: { ko: '씻고 올게', en: 'Bath time' }, design: { toy: '1f437', face: 'happy', friend: '1f6c1' } },
    {
      name: { ko: '노래 듣는 중', en: 'My song!' },
      design: { toy: '1f437', face: 'happy', extra: 'headphones' },
      pose: { turn: -8 },
    },
    { name: { ko: '힘내자', en: 'On fire' }, design: { toy: '1f437', face: 'grumpy', friend: '1f525' } },
    { name: { ko: '잘 자', en: 'Good night' }, design: { toy: '1f437', face: 'sleepy', friend: '1f31b' } },
  ],
};
