/** A present that is sometimes there after a trade. */
export const giftBox = {
  chance: 0.2,
  sound: '/cdn/sounds/rung_2.mp3',
  locked: '/cdn/gift_box/locked.png',
  unlocked: '/cdn/gift_box/unlocked.png',
  message: { ko: '거래를 잘해서 선물이 왔어요!', en: 'A present for a good trade!' },
};
