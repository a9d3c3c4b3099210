import { closeForLink } from '@/platform/frame/closeForLink';
import { navigate } from '../navigation';
import { trackEvent } from '../trackEvent';
import { hideToast, type NoticeTarget, type Toast } from './toasts';

const opens: Record<NoticeTarget, () => void> = {
  OfflineReward() {
    closeForLink('OfflineReward');
    navigate('OfflineReward');
  },
  FriendRequest: () => navigate('Friends'),
  DailyQuest() {
    closeForLink('NPCNavigation');
    navigate('Bottom', { screen: 'NPCNavigation' });
  },
  Invite: () => navigate('Bottom'),
};

export function pressToast({ id, title, body, deeplink, onPress }: Toast) {
  hideToast(id);
  if (onPress) return onPress();
  trackEvent('InApp_push_notification_open', `${title} ${body}`);
  if (deeplink) opens[deeplink]();
}
