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
/** Long enough to read who it is about. */
const SEEN_MS = 1800;

/** The one toast on screen; a new one takes its place once it has been seen. */
export const shownToast = createValue<Toast | undefined>(undefined);

let count = 0;
const waiting: (() => void)[] = [];
let isFresh = false;

function showNext() {
  const next = waiting.shift();
  isFresh = next !== undefined;
  if (!next) return;
  next();
  setTimeout(showNext, SEEN_MS);
}

export function hideToast(id: number) {
  if (shownToast.get()?.id === id) shownToast.set(undefined);
}

export function showToast(toast: Omit<Toast, 'id'>) {
  const id = ++count;
  waiting.push(() => {
    shownToast.set({ ...toast, id });
    setTimeout(() => hideToast(id), TOAST_MS);
  });
  if (!isFresh) showNext();
}
