export const attendanceTexts = {
  en: {
    PartyCheckIn: 'Party check-in',
    collect10Tickets: 'Collect 10 Keys and exchange them with Dodo.',
    rewardSpecificDay: 'Reward available on day %{day}.',
    rewardTitle: 'Day %{day} Reward',
    AttendanceNotNow: 'Today’s gift has been taken already.',
    PartyVerifyTitle: 'Verify your account',
    PartyOver: 'The party is over. See you at the next one!',
    PartyVerifyCancel: 'Go back',
  },
  ko: {
    PartyCheckIn: '파티 출석',
    collect10Tickets: '10개를 모아 네로에게 교환 받아보세요.',
    rewardSpecificDay: '%{day}일차에 받을 수 있는 보상입니다.',
    rewardTitle: '%{day}일차 보상',
    AttendanceNotNow: '오늘 선물은 이미 받았어요.',
    PartyVerifyTitle: '휴대전화 번호 인증',
    PartyOver: '파티가 끝났어요. 다음 파티에서 만나요!',
    PartyVerifyCancel: '돌아가기',
  },
} as const;
