export const friendsTexts = {
  en: {
    FriendsNone: 'Friends trade, chat and play with you. Find your first one!',
    FriendsLikely: 'They love new friends',
    FriendsFindMe: 'Your friends find you as @%{username}',
  },
  ko: {
    FriendsNone: '친구와 교환하고, 채팅하고, 함께 놀 수 있어요. 첫 친구를 찾아보세요!',
    FriendsLikely: '새 친구를 기다리고 있어요',
    FriendsFindMe: '친구에게 내 아이디를 알려주세요: @%{username}',
  },
};
