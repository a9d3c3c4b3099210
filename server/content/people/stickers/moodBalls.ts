import type { StickerPack } from '../StickerPack.ts';

export const moodBalls: StickerPack = {
  id: 5,
  name: { ko: '동글이 표정', en: 'Mood Balls' },
  about: { ko: '말 대신 동글이를 굴리세요.', en: 'Roll one instead of typing.' },
  creator: 104,
  price: 0,
  stickers: [
    { name: { ko: '안녕', en: 'Hello' }, design: { toy: '1f600' } },
    { name: { ko: '눈물 나게 웃겨', en: 'Crying with laughter' }, design: { toy: '1f602' } },
    { name: { ko: '사르르', en: 'Melting' }, design: { toy: '1f970' } },
    { name: { ko: '엉엉', en: 'Waaah' }, design: { toy: '1f62d' } },
    { name: { ko: '화났어', en: 'Angry' }, design: { toy: '1f621' } },
    { name: { ko: '쿨쿨', en: 'Asleep' }, design: { toy: '1f634' } },
    { name: { ko: '글쎄', en: 'Hmm' }, design: { toy: '1f914' } },
    { name: { ko: '대박', en: 'Wow' }, design: { toy: '1f929' } },
    { name: { ko: '으악', en: 'Aaah' }, design: { toy: '1f631' } },
    { name: { ko: '파티다', en: 'Party time' }, design: { toy: '1f973' } },
    { name: { ko: '제발', en: 'Pretty please' }, design: { toy: '1f97a' } },
    { name: { ko: '좋아요', en: 'Thumbs up' }, design: { toy: '1f44d' } },
  ],
};
