export const lobbyTexts = {
  en: {
    TradeFidgets: 'Fidgets',
    NoRooms: 'Nobody is here yet.\nCreate a room, and somebody will come running!',
    CreateRoom: 'Create room',
    Server: 'Server',
    NoInvite: 'No Invite',
    CreateRandomTradeRoom: 'Create Mystery Box Room',
    TradeRandomBox: 'Mystery Box',
    DefaultGameTitle: 'Come and play!',
    GameAlreadyStarted: 'The room has already started playing.',
  },
  ko: {
    TradeFidgets: '토뭉이',
    NoRooms: '아직 아무도 없어요.\n방을 만들면 친구들이 달려올 거예요!',
    CreateRoom: '방 만들기',
    Server: '서버',
    NoInvite: '초대된 게임이 없습니다.',
    CreateRandomTradeRoom: '랜덤 박스 방 만들기',
    TradeRandomBox: '랜덤 박스',
    DefaultGameTitle: '같이 놀아요!',
    GameAlreadyStarted: '이미 게임을 시작한 방입니다.',
  },
} as const;
