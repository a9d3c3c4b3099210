import type { StickerPack } from '../StickerPack.ts';
import { stickerMakerOf } from '../stickerMakerOf.ts';

const bear = stickerMakerOf('1f43b');

export const honeyBear: StickerPack = {
  id: 13,
  name: { ko: '꿀곰의 고백', en: 'Honey Bear Confesses' },
  about: { ko: '용기가 조금 모자랄 때 꿀곰이 대신 말해요.', en: 'When you need a bear to say it for you.' },
  creator: 113,
  price: 45,
  lettering: ['#FFFFFF', '#FFE3A0', '#8A4A12'],
  stickers: [
    bear('좋아해', 'I like you', { face: 'shy', friend: '1f339' }),
    bear('꿀 줄게', 'Have my honey', { face: 'happy', friend: '1f36f' }),
    bear('두근두근', 'Ba-dum', { face: 'love', friend: '1f493' }),
    bear('보고 싶어', 'Miss you', { face: 'sleepy', friend: '1f4ad' }),
    bear('영화 볼래?', 'Movie night?', { face: 'wink', friend: '1f37f' }),
    bear('질투 나', 'Jealous', { face: 'grumpy', friend: '1f4a2' }),
    bear('쪽', 'Kiss', { face: 'love', friend: '1f48b' }),
    bear('네 거야', 'All yours', { face: 'happy', friend: '1f381', extra: 'bow' }),
    bear('우리의 날', 'Our day', { face: 'happy', friend: '1f382' }),
    bear('언제까지나', 'Forever', { face: 'starry', friend: '1f48d' }, { particles: 'hearts' }),
  ],
};
