export const roamTexts = {
  en: {
    ReportRoomConfirmMessage: 'Do you want to report the room',
    InvasionOfPrivacy: 'Invasion of Privacy',
    ExitCustomGameScreenWarning:
      "If you leave, you won't be able to come back into this room. Would you still like to go out?",
    LeaveRoom: 'Leave room',
  },
  ko: {
    ReportRoomConfirmMessage: '이 방을 신고하시겠습니까?',
    InvasionOfPrivacy: '개인정보 침해',
    ExitCustomGameScreenWarning: '나가면 이 방에 다시 들어올 수 없습니다. 그래도 나가시겠습니까?',
    LeaveRoom: '방 나가기',
  },
} as const;
