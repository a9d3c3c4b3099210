import type { StickerPack } from '../StickerPack.ts';
import { stickerMakerOf } from '../stickerMakerOf.ts';

const bunny = stickerMakerOf('1f430');

export const bunnyOnYourSide: StickerPack = {
  id: 8,
  name: { ko: '언제나 네 편 토끼', en: 'Bunny on Your Side' },
  about: { ko: '힘이 필요한 친구에게 보내세요.', en: 'Send one to a friend who needs it.' },
  creator: 103,
  price: 45,
  lettering: ['#FFFFFF', '#FFE0F0', '#B0409A'],
  stickers: [
    bunny('파이팅!', 'Go, go, go!', { face: 'happy', friend: '1f4e3' }, { turn: -7 }),
    bunny('할 수 있어', 'You can do it', { face: 'grumpy', friend: '1f4aa' }),
    bunny('자랑스러워', 'So proud', { face: 'starry', friend: '1f3c6' }),
    bunny('참 잘했어', 'Well done', { face: 'happy', friend: '1f4af' }),
    bunny('고마워', 'Thank you', { face: 'shy', friend: '1f490' }),
    bunny('보고 싶어', 'Miss you', { face: 'sleepy', friend: '1f48c' }),
    bunny('얼른 나아', 'Get well', { face: 'shy', friend: '1f372', extra: 'scarf' }),
    bunny('생일 축하해', 'Happy birthday', { face: 'happy', friend: '1f382', extra: 'party_hat' }),
    bunny('천천히 해', 'Take it easy', { face: 'sleepy', friend: '1f343' }),
    bunny('기운 내', 'Cheer up', { face: 'smile', friend: '1f308' }),
    bunny('꼭 안아 줄게', 'Big hug', { face: 'love' }, { particles: 'hearts', squash: 0.1 }),
    bunny('넌 최고야', "You're a star", { face: 'wink', friend: '1f31f' }),
  ],
};
