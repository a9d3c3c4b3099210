import type { StickerPack } from '../StickerPack.ts';
import { stickerMakerOf } from '../stickerMakerOf.ts';

const frog = stickerMakerOf('1f438');

export const frogObviously: StickerPack = {
  id: 7,
  name: { ko: '당연히 개구리', en: 'Frog, Obviously' },
  about: { ko: '무슨 말이든 개구리가 하면 맞는 말.', en: 'Everything is truer when a frog says it.' },
  creator: 113,
  price: 50,
  isNew: true,
  lettering: ['#FFFFFF', '#D9FFC2', '#1E7A4C'],
  stickers: [
    frog('안녕', 'Hi there', { face: 'happy', friend: '1f44b' }, { turn: -7 }),
    frog('개굴', 'Ribbit', { face: 'smile', friend: '1f3b6' }),
    frog('비 온다', 'Rain!', { face: 'starry', friend: '2614' }),
    frog('점프!', 'Jump!', { face: 'happy' }, { squash: -0.22, particles: 'stars' }),
    frog('헐', 'What?!', { face: 'wow' }, { squash: -0.1 }),
    frog('완전 좋아', 'Love it', { face: 'love' }, { particles: 'hearts' }),
    frog('배고파', 'Hungry', { face: 'tongue', friend: '1fab0' }),
    frog('싫어', 'Nope', { face: 'grumpy' }, { turn: 6 }),
    frog('졸려', 'Sleepy', { face: 'sleepy', friend: '1f4a4' }),
    frog('땀난다', 'Oh dear', { face: 'shy' }, { particles: 'drops' }),
    frog('축하해', 'Congrats', { face: 'happy', friend: '1f389', extra: 'party_hat' }),
    frog('내가 왕자', 'A prince', { face: 'wink', extra: 'crown' }),
    frog('커피 줘', 'Need coffee', { face: 'sleepy', friend: '2615' }, { squash: 0.12 }),
    frog('공부 중', 'Studying', { face: 'smile', friend: '1f4da', extra: 'graduation' }),
    frog('미안', 'Sorry', { face: 'shy', friend: '1f490' }),
    frog('잘 자', 'Good night', { face: 'sleepy', friend: '1f319', extra: 'night_cap' }),
  ],
};
