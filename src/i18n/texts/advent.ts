export const adventTexts = {
  en: {
    ScreenAdventCalendar: 'Advent calendar',
    AdventCalendarCannotOpenMessage: "You can't open it yet!",
    Day: 'Day',
    CanRewardMessage: 'Tap to open your gift!',
    CanRewardAfterAdMessage: 'Watch AD and get a past gift 📺',
    CanNotRewardMessage: 'Only three past gift per day',
    AdventCalendarRewardItemMessage: "You've got %{itemName}!",
    AdventCalendarRewardItemMessageFidget: "You've got %{amount} %{itemName}!",
    CannotGetAdventCalendarRewardMessage: 'Can not get gift',
    AlReadyRewardedItemMessage: 'Received Gift: %{itemName}',
    AlReadyRewardedItemMessageFidget: 'Received Gift: %{amount} %{itemName}',
    AdventCalendarInitialMessage:
      "Here is today's playlist!\nOpen a gift every day\nand listen along with Zodav.",
    BeforeAdventCalendarInitialMessage: "The playlist isn't ready yet.\nIt starts soon, see you then!",
    AdventCalendarLastDoorWarningMessage: 'It can be unlocked after open all gifts',
  },
  ko: {
    ScreenAdventCalendar: '어드벤트 캘린더',
    AdventCalendarCannotOpenMessage: '3월 %{day}일에 열 수 있어요!',
    Day: '일',
    CanRewardMessage: '터치해서 선물을 열어주세요!',
    CanRewardAfterAdMessage: '광고 보고 지난 선물 받기 📺',
    CanNotRewardMessage: '지난 선물은 하루에 세 번만 받을 수 있습니다.',
    AdventCalendarRewardItemMessage: '%{itemName} 받았습니다!',
    AdventCalendarRewardItemMessageFidget: '%{itemName} %{amount}개 받았습니다!',
    CannotGetAdventCalendarRewardMessage: '선물을 받을 수 없습니다.',
    AlReadyRewardedItemMessage: '내가 받은 선물: %{itemName}',
    AlReadyRewardedItemMessageFidget: '내가 받은 선물: %{itemName} %{amount}개',
    AdventCalendarInitialMessage:
      '오늘의 플레이리스트가 도착했어요!\n매일 선물을 하나씩 열고\n토뭉이와 함께 들어보세요.',
    BeforeAdventCalendarInitialMessage:
      '아직 플레이리스트를 준비하고 있어요.\n곧 시작하니 조금만 기다려주세요!',
    AdventCalendarLastDoorWarningMessage: '모든 선물을 열어야 오픈 가능합니다.',
  },
} as const;
