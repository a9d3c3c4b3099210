/** What rewards, games and events say alike. */
export const kitTexts = {
  en: {
    SemesterReward: 'You Won %{itemName}!',
    SemesterReward2: 'You Won %{itemName}!',
  },
  ko: {
    SemesterReward: '%{itemName}을 받았습니다!',
    SemesterReward2: '%{itemName}를 받았습니다!',
  },
};
