/** A reminder's two lines. The player's edition decides which list is used, not the language. Chance picks an entry. */
export interface ReminderText {
  title: string;
  body: string;
}

export const KRDailyQuestCompleteNotification: ReminderText[] = [
  { title: '일일퀘스트 완료👍', body: '팝 받아야지!⸜( •ᴗ• )⸝💰 지금 수락✅' },
  { title: '이제 팝 받을 차례!😉💰', body: '퀘스트 완료✅ 누르면 즉시 지급📲' },
  { title: '완료한 퀘스트가 있어요!📋', body: '지금 수락하고 팝을 받아주세요💸' },
  { title: '팝 받아가세요!💰', body: '퀘스트 완수✅ 클릭하고 빨리 받기👍' },
  { title: '퀘스트 끝났어요!✅', body: '팝 대기 중( °ᗝ° )و💰 당장 받기🙌' },
];

export const USDailyQuestCompleteNotification: ReminderText[] = [
  { title: '🎉 Quest complete!', body: 'Your POP is ready—tap to claim it now! 💰✨' },
  { title: '📝 You finished your Daily Quest!', body: 'Time to cash in those POPs! 🤑' },
  { title: '✅ Mission accomplished!', body: 'Hit accept and grab your reward! 💸' },
  { title: "💰 Don't forget your POP!", body: 'Your quest is complete—claim it now! 📦' },
  // "[#]" is no placeholder: players see it.
  { title: '⚡️ Daily mission DONE!', body: '[#] POP is waiting! Tap to collect 🎉' },
];

export const KRDailyQuestRemindNotification: ReminderText[] = [
  { title: '오늘 지나면 리셋💥', body: '일일퀘스트 완료하고 POP까지!💰' },
  { title: '미완료 퀘스트 발견🫥', body: '지금 완료하고 팝 받아가세요💰' },
  { title: '퀘스트 당장 끝내야지😎', body: '완료하자마자 팝 지급👉💰' },
  { title: '팝 받을 기회 더 있음⚠️', body: '지금 퀘스트 마무리하고 받기💰✔️' },
  { title: '남은 퀘스트 확인 필요🤖', body: '보너스 팝까지 전부 찾아가기💰' },
  { title: '보너스 팝 챙겨야지😚💰', body: '일일퀘스트 지금 수락📋✅' },
  { title: '헉 퀘스트 더 남았잖아!☑️📢', body: '당장 확인하고 끝내야지-`૮.◜o◝ ა' },
];

export const USDailyQuestRemindNotification: ReminderText[] = [
  { title: "⏳Don't let today slip by!", body: 'Finish your Daily Quest and grab your POP! 💰' },
  { title: "Where'd you go? 🥺", body: 'Complete me for some sweet rewards! 🤑' },
  { title: '🔓Unlock your POP prize!', body: 'Just wrap up your Daily Quest—easy win! 💥' },
  { title: '📋 Got unfinished Quests?', body: "You're *this* close to earning POP—go finish it! 🤑" },
  { title: '🚨POP on pause!', body: "Finish today's quest to unlock your reward! 🎁" },
];

export const KROfflinePushRemindNotification: ReminderText[] = [
  { title: '미확인 선물 발견‼️', body: '비눗방울 여행 종료💥 까먹기 전에 받아주세요🫧' },
  { title: '선물 수령 가능합니다🎁', body: '비눗방울 여행 끝🫧 지금 찾아가세요🙌' },
  { title: '（´-`）｡oO（선물 받아줘）', body: '비눗방울 여행 끝났어🫧 얼른 확인해봐🎁' },
  { title: '펭솔아 선물 챙겨가!🫨', body: '계속 기다렸어💦 비눗방울을 빨리 눌러줘🫧' },
  { title: '😲헉 선물 아직 못 봤어⁉️', body: '지금 비눗방울에서 받아가!🫧🎁' },
];

export const USOfflinePushRemindNotification: ReminderText[] = [
  { title: '🎁 Stuck bubble. Stuck reward.', body: 'Tap it free now 🫧💥' },
  {
    title: '🫧 Whoops! Still got a reward waiting!',
    body: 'Tap your bubble to claim it now before it disappears! ✨',
  },
  {
    title: "🎁 Your bubble's heavy...",
    body: "It's been holding your gift this whole time! Tap to open it! 🫧",
  },
  { title: '💨 It’s floating away…', body: 'Claim your bubble reward before it bursts! 🫧🎁' },
  { title: '💸 Free gift check!', body: 'Bubble reward still waiting—tap fast ⚡️' },
];
