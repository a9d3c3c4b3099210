import type { StickerPack } from '../StickerPack.ts';

export const monkeyBusiness: StickerPack = {
  id: 4,
  name: { ko: '원숭이 사정', en: 'Monkey Business' },
  about: { ko: '모르는 척이 필요할 때.', en: 'For when you saw nothing.' },
  creator: 102,
  price: 30,
  lettering: ['#FFFFFF', '#F5DCC8', '#7A3A1E'],
  stickers: [
    { name: { ko: '못 봤어', en: 'Saw nothing' }, design: { toy: '1f648' } },
    { name: { ko: '못 들었어', en: 'Heard nothing' }, design: { toy: '1f649' } },
    { name: { ko: '비밀이야', en: 'Not a word' }, design: { toy: '1f64a' } },
    {
      name: { ko: '간식 시간', en: 'Banana break' },
      design: { toy: '1f435', face: 'happy', friend: '1f34c' },
    },
    {
      name: { ko: '내가 왕', en: 'I am the king' },
      design: { toy: '1f435', face: 'starry', extra: 'crown' },
    },
    {
      name: { ko: '안 들려', en: "Can't hear you" },
      design: { toy: '1f435', face: 'happy', extra: 'headphones' },
    },
    {
      name: { ko: '상처받았어', en: 'Hurt' },
      design: { toy: '1f435', face: 'shy', friend: '1f494' },
      pose: { particles: 'drops' },
    },
    {
      name: { ko: '놀자', en: "Let's play" },
      design: { toy: '1f435', face: 'happy', extra: 'party_hat' },
      pose: { turn: -8 },
    },
  ],
};
