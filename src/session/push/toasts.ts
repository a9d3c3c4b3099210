import { createValue } from '@/platform/createValue';

/** What the button of an in-app notice opens. */
export type NoticeWord = 'OfflineReward' | 'FriendRequest' | 'DailyQuest' | 'Invite';

export interface Toast {
  id: number;
  title: string;
  body: string;
  /** "" shows the bell. */
  imageUrl: string;
  deeplink?: NoticeWord;
  /** Stands in place of the word's route. */
  onPress?: () => void;
  /** Points below the safe top edge. */
  topOffset: number;
}

const TOAST_MS = 4000;

/** The one toast on screen; a new one takes its place. */
export const shownToast = createValue<Toast | undefined>(undefined);

let count = 0;

export function hideToast(id: number) {
  if (shownToast.get()?.id === id) shownToast.set(undefined);
}

export function showToast(toast: Omit<Toast, 'id'>) {
  const id = ++count;
  shownToast.set({ ...toast, id });
  setTimeout(() => hideToast(id), TOAST_MS);
}
