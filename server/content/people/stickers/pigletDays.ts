import type { StickerPack } from '../StickerPack.ts';
import { stickerMakerOf } from '../stickerMakerOf.ts';

const piglet = stickerMakerOf('1f437');

export const pigletDays: StickerPack = {
  id: 1,
  name: { ko: '꿀꿀이의 하루', en: 'Piglet Days' },
  about: { ko: '아침부터 밤까지 꿀꿀이로 대답하세요.', en: 'One piglet for every hour of the day.' },
  creator: 101,
  price: 30,
  lettering: ['#FFFFFF', '#FFD3E8', '#D6317F'],
  stickers: [
    piglet('좋은 아침', 'Good morning', { face: 'happy', friend: '2615' }),
    piglet('배고파', 'Hungry', { face: 'wow', friend: '1f35c' }),
    piglet('졸려', 'Sleepy', { face: 'sleepy', friend: '1f4a4' }),
    piglet('사랑해', 'Love you', { face: 'love', friend: '1f496' }, { particles: 'hearts' }),
    piglet('축하해', 'Hooray', { face: 'happy', friend: '1f389', extra: 'party_hat' }),
    piglet('공부 중', 'Studying', { face: 'smile', friend: '1f4da' }),
    piglet('씻고 올게', 'Bath time', { face: 'happy', friend: '1f6c1' }),
    piglet('노래 듣는 중', 'My song!', { face: 'happy', extra: 'headphones' }, { turn: -8 }),
    piglet('힘내자', 'On fire', { face: 'grumpy', friend: '1f525' }),
    piglet('잘 자', 'Good night', { face: 'sleepy', friend: '1f31b' }),
  ],
};
