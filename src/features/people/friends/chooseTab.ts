import { FriendScreenTabStatus } from './FriendScreenTabStatus';

const { FriendRequests, LisfOfFriend } = FriendScreenTabStatus;

/** What decides which view the friends' page shows. */
export interface TabFacts {
  /** The page is the selected tab, or a screen outside the tabs. It stays open while another screen covers it. */
  isOpen: boolean;
  /** The page is open, and no other screen covers it. */
  isFocused: boolean;
  /** How many friend requests wait for the player's answer. */
  count: number;
  /** A new record each time that a link opens the page. */
  params: { tabStatus?: string | number } | undefined;
}

/**
 * Waiting requests are shown first when the player comes to the page, whatever the link says, and when their number changes.
 * A link that follows while the page is open shows the view that it names. After a visit to a profile or the search, the
 * view stays the same, unless no requests are left.
 */
export function chooseTab(
  shown: FriendScreenTabStatus,
  before: TabFacts,
  now: TabFacts,
): FriendScreenTabStatus {
  const { isOpen, isFocused, count, params } = now;
  const isComing = isOpen && !before.isOpen;
  const isReturning = isFocused && !before.isFocused;
  if (isComing || (isFocused && !isReturning && count !== before.count))
    return count > 0 ? FriendRequests : LisfOfFriend;
  if (isReturning && count === 0) return LisfOfFriend;
  if (!params || params === before.params) return shown;
  return Number(params.tabStatus ?? LisfOfFriend) === FriendRequests ? FriendRequests : LisfOfFriend;
}
