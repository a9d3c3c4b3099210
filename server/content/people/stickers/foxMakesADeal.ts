import type { StickerPack } from '../StickerPack.ts';
import { stickerMakerOf } from '../stickerMakerOf.ts';

const fox = stickerMakerOf('1f98a');

export const foxMakesADeal: StickerPack = {
  id: 9,
  name: { ko: '여우의 흥정', en: 'Fox Makes a Deal' },
  about: { ko: '거래방에서 말이 필요 없어져요.', en: 'All you ever need to say while trading.' },
  creator: 102,
  price: 50,
  isNew: true,
  lettering: ['#FFFFFF', '#FFDDB0', '#B8430E'],
  stickers: [
    fox('거래할래?', 'Trade?', { face: 'happy', friend: '1f504' }),
    fox('콜!', 'Deal!', { face: 'starry', friend: '1f91d' }, { particles: 'stars' }),
    fox('음...', 'Hmm...', { face: 'cat', friend: '1f50d' }),
    fox('하나만 더!', 'One more!', { face: 'love', friend: '1f64f' }),
    fox('너무 비싸', 'Too much', { face: 'wow', friend: '1f4b8' }, { particles: 'drops' }),
    fox('안 돼', 'No deal', { face: 'grumpy', friend: '1f6ab' }, { turn: 6 }),
    fox('잠깐만', 'Hold on', { face: 'wow', friend: '23f3' }),
    fox('선물이야', 'For you', { face: 'happy', friend: '1f381' }),
    fox('찾는 중', 'Looking for', { face: 'smile', friend: '1f440' }),
    fox('이거 있어?', 'Got this?', { face: 'wink', friend: '2753' }),
    fox('대박!', 'Jackpot!', { face: 'starry', friend: '1f48e' }, { particles: 'stars' }),
    fox('고마워', 'Thanks', { face: 'love' }, { particles: 'hearts' }),
    fox('다음에', 'Next time', { face: 'wink', friend: '1f44b' }, { turn: -7 }),
    fox('다 나갔어', 'All gone', { face: 'shy', friend: '1f4e6' }),
    fox('사기는 싫어', 'No scams', { face: 'grumpy', friend: '1f6a8' }),
    fox('믿어 봐', 'Trust me', { face: 'wink', extra: 'halo' }),
  ],
};
