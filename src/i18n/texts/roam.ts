export const roamTexts = {
  en: {
    ReportRoomConfirmMessage: 'Do you want to report the room',
    InvasionOfPrivacy: 'Invasion of Privacy',
  },
  ko: {
    ReportRoomConfirmMessage: '이 방을 신고하시겠습니까?',
    InvasionOfPrivacy: '개인정보 침해',
  },
} as const;
