export const attendanceTexts = {
  en: {
    PartyCheckIn: 'Party check-in',
    rewardSpecificDay: 'Reward available on day %{day}.',
    rewardTitle: 'Day %{day} Reward',
    AttendanceNotNow: 'You already have today’s gift.',
  },
  ko: {
    PartyCheckIn: '파티 출석',
    rewardSpecificDay: '%{day}일차에 받을 수 있는 보상입니다.',
    rewardTitle: '%{day}일차 보상',
    AttendanceNotNow: '오늘 선물은 이미 받았어요.',
  },
} as const;
