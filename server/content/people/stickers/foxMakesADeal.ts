import type { StickerPack } from '../StickerPack.ts';

export const foxMakesADeal: StickerPack = {
  id: 9,
  name: { ko: '여우의 흥정', en: 'Fox Makes a Deal' },
  about: { ko: '거래방에서 말이 필요 없어져요.', en: 'All you ever need to say while trading.' },
  creator: 102,
  price: 50,
  isNew: true,
  lettering: ['#FFFFFF', '#FFDDB0', '#B8430E'],
  stickers: [
    { name: { ko: '거래할래?', en: 'Trade?' }, design: { toy: '1f98a', face: 'happy', friend: '1f504' } },
    {
      name: { ko: '콜!', en: 'Deal!' },
      design: { toy: '1f98a', face: 'starry', friend: '1f91d' },
      pose: { burst: 'stars' },
    },
    { name: { ko: '음...', en: 'Hmm...' }, design: { toy: '1f98a', face: 'cat', friend: '1f50d' } },
    { name: { ko: '하나만 더!', en: 'One more!' }, design: { toy: '1f98a', face: 'love', friend: '1f64f' } },
    {
      name: { ko: '너무 비싸', en: 'Too much' },
      design: { toy: '1f98a', face: 'wow', friend: '1f4b8' },
      pose: { burst: 'drops' },
    },
    {
      name: { ko: '안 돼', en: 'No deal' },
      design: { toy: '1f98a', face: 'grumpy', friend: '1f6ab' },
      pose: { turn: 6 },
    },
    { name: { ko: '잠깐만', en: 'Hold on' }, design: { toy: '1f98a', face: 'wow', friend: '23f3' } },
    { name: { ko: '선물이야', en: 'For you' }, design: { toy: '1f98a', face: 'happy', friend: '1f381' } },
    { name: { ko: '찾는 중', en: 'Looking for' }, design: { toy: '1f98a', face: 'smile', friend: '1f440' } },
    { name: { ko: '이거 있어?', en: 'Got this?' }, design: { toy: '1f98a', face: 'wink', friend: '2753' } },
    {
      name: { ko: '대박!', en: 'Jackpot!' },
      design: { toy: '1f98a', face: 'starry', friend: '1f48e' },
      pose: { burst: 'stars' },
    },
    {
      name: { ko: '고마워', en: 'Thanks' },
      design: { toy: '1f98a', face: 'love' },
      pose: { burst: 'hearts' },
    },
    {
      name: { ko: '다음에', en: 'Next time' },
      design: { toy: '1f98a', face: 'wink', friend: '1f44b' },
      pose: { turn: -7 },
    },
    { name: { ko: '다 나갔어', en: 'All gone' }, design: { toy: '1f98a', face: 'shy', friend: '1f4e6' } },
    {
      name: { ko: '사기는 싫어', en: 'No scams' },
      design: { toy: '1f98a', face: 'grumpy', friend: '1f6a8' },
    },
    { name: { ko: '믿어 봐', en: 'Trust me' }, design: { toy: '1f98a', face: 'wink', extra: 'halo' } },
  ],
};
