export const rouletteTexts = {
  en: {
    TodayAlreadyReceived: 'You’ve been rewarded today, come back tomorrow!',
    RewardRandomRoulette: 'Watch ADs',
    dailyRouletteReward: 'You won %{rewardAmount} %{reward}!',
    RecommendRouletteMessage: 'Get random rewards by watching ADs',
    NoThanks: 'No, Thanks',
    RouletteLeave: 'Close the wheel',
    DailyAdWarningMessage: 'Already rewarded today. Please come tomorrow!',
  },
  ko: {
    TodayAlreadyReceived: '오늘은 보상을 받았어요! 내일 다시 오세요!',
    RewardRandomRoulette: '광고 보고 룰렛 돌리기',
    dailyRouletteReward: '%{reward} %{rewardAmount}개를 받았습니다!',
    RecommendRouletteMessage: '광고를 보고 보너스 POP이나 큐브를 받아보세요',
    NoThanks: '안 받을래요',
    RouletteLeave: '룰렛 닫기',
    DailyAdWarningMessage: '오늘은 이미 보상을 받았습니다. 내일 다시 와주세요!',
  },
} as const;
