import type { StickerPack } from '../StickerPack.ts';
import { stickerMakerOf } from '../stickerMakerOf.ts';

const ghost = stickerMakerOf('1f47b');

export const booAfterDark: StickerPack = {
  id: 11,
  name: { ko: '한밤의 부우', en: 'Boo After Dark' },
  about: { ko: '밤에 깨어 있는 사람들끼리.', en: 'For people who are up too late.' },
  creator: 101,
  price: 40,
  formerPrice: 55,
  lettering: ['#FFFFFF', '#DCD3FF', '#4A34A4'],
  stickers: [
    ghost('부우!', 'Boo!', { face: 'tongue' }, { squash: -0.15 }),
    ghost('아직 안 자?', 'Still up?', { face: 'wow', friend: '1f989' }),
    ghost('야식 먹자', 'Midnight snack', { face: 'starry', friend: '1f355' }),
    ghost('무서워', 'Scared', { face: 'shy', friend: '1f383' }, { particles: 'drops' }),
    ghost('네 생각 중', 'Thinking of you', { face: 'love' }, { particles: 'hearts' }),
    ghost('투명해졌어', 'Invisible', { face: 'smile', finish: 'ghost' }),
    ghost('신난다', 'Dancing', { face: 'happy', extra: 'headphones' }, { turn: 12 }),
    ghost('사탕 줘', 'Candy, please', { face: 'happy', friend: '1f36c' }),
    ghost('간다!', 'Off I float', { face: 'wink', friend: '1f4a8' }, { turn: -14 }),
    ghost('추워', 'Chilly', { face: 'shy', friend: '2744-fe0f', extra: 'scarf' }),
    ghost('비밀이야', "It's a secret", { face: 'cat', friend: '1f92b' }),
    ghost('좋은 꿈 꿔', 'Sweet dreams', { face: 'sleepy', friend: '1f319', extra: 'night_cap' }),
  ],
};
