export const lobbyTexts = {
  en: {
    TradeFidgets: 'Fidgets',
    NoRooms: 'Nobody is waiting here yet.\nCreate a room and be the first!',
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
    NoRooms: '아직 기다리는 친구가 없어요.\n방을 만들고 첫 번째로 기다려 보세요!',
    CreateRoom: '방 만들기',
    Server: '서버',
    NoInvite: '초대된 게임이 없습니다.',
    CreateRandomTradeRoom: '랜덤 박스 방 만들기',
    TradeRandomBox: '랜덤 박스',
    DefaultGameTitle: '같이 놀아요!',
    GameAlreadyStarted: '이미 게임을 시작한 방입니다.',
  },
} as const;
