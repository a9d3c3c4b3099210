export { navigateWithNotification, OFFLINE_REWARD_IMAGE } from './messages';
export { holdNotices, pushNotice, type Notice } from './notices';
export { pressToast } from './pressToast';
export { hideToast, showToast, toasts, type NoticeWord, type Toast } from './toasts';
export { useMessaging } from './useMessaging';
