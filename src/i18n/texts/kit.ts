/** What rewards, games and events say alike. */
export const kitTexts = {
  en: {
    GameReady: 'Ready',
    GameGo: 'Go!',
    GamePoint: 'POINT',
    GamePlay: 'Play',
    GamePlayForAd: 'Watch an ad and play (%{count})',
    GameNoPlays: 'Come back tomorrow',
    LabelJoystick: 'Joystick',
    LabelEventRoulette: 'Event roulette',
  },
  ko: {
    GameReady: '준비',
    GameGo: '시작!',
    GamePoint: 'POINT',
    GamePlay: '게임 시작',
    GamePlayForAd: '광고 보고 시작하기 (%{count})',
    GameNoPlays: '내일 다시 만나요',
    LabelJoystick: '조이스틱',
    LabelEventRoulette: '이벤트 룰렛',
  },
};
