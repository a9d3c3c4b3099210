import type { StickerPack } from '../StickerPack.ts';
import { stickerMakerOf } from '../stickerMakerOf.ts';

const panda = stickerMakerOf('1f43c');

export const pandaLiesDown: StickerPack = {
  id: 10,
  name: { ko: '누운 판다', en: 'Panda Lies Down' },
  about: { ko: '아무것도 하기 싫은 날의 대변인.', en: 'Speaks for you on days of rest.' },
  creator: 104,
  price: 40,
  lettering: ['#FFFFFF', '#E3E8F5', '#3A3F66'],
  stickers: [
    panda('5분만 더', 'Five more...', { face: 'sleepy' }, { turn: 84 }),
    panda('귀찮아', 'Too lazy', { face: 'sleepy' }, { turn: -84 }),
    panda('월요일이야?', 'Monday?', { face: 'wow', friend: '1f4c5' }),
    panda('집에 갈래', 'Going home', { face: 'smile', friend: '1f3e0' }),
    panda('대나무 먹자', 'Bamboo!', { face: 'tongue', friend: '1f38d' }),
    panda('충전 중', 'Recharging', { face: 'sleepy', friend: '1f50b' }, { squash: 0.15 }),
    panda('안 들려', 'La la la', { face: 'happy', extra: 'headphones' }),
    panda('살려 줘', 'Help', { face: 'shy' }, { particles: 'drops', squash: 0.2 }),
    panda('퇴근!', "I'm off!", { face: 'starry', friend: '1f6f5' }, { turn: -10 }),
    panda('안아 줘', 'Hug me', { face: 'love', friend: '1f49e' }),
    panda('나중에 답할게', 'Reply later', { face: 'wink', friend: '1f4f1' }),
    panda('완벽한 하루', 'Perfect day', { face: 'happy', friend: '1f6cb-fe0f' }),
  ],
};
