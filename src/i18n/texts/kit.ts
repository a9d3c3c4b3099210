/** What rewards, games and events say alike. */
export const kitTexts = {
  en: {
    SemesterReward: 'You Won %{itemName}!',
    SemesterReward2: 'You Won %{itemName}!',
    GameReady: 'Ready',
    GameGo: 'Go!',
    GameOver: 'Game Over',
    GamePoint: 'POINT',
    GamePlay: 'Play',
    GamePlayForAd: 'Watch an ad and play (%{count})',
    GameNoPlays: 'Come back tomorrow',
    LabelJoystick: 'Joystick',
    LabelEventRoulette: 'Event roulette',
  },
  ko: {
    SemesterReward: '%{itemName}을 받았습니다!',
    SemesterReward2: '%{itemName}를 받았습니다!',
    GameReady: '준비',
    GameGo: '시작!',
    GameOver: '게임 종료',
    GamePoint: 'POINT',
    GamePlay: '게임 시작',
    GamePlayForAd: '광고 보고 시작하기 (%{count})',
    GameNoPlays: '내일 다시 만나요',
    LabelJoystick: '조이스틱',
    LabelEventRoulette: '이벤트 룰렛',
  },
};
