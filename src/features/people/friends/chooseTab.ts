import { FriendScreenTabStatus } from './FriendScreenTabStatus';

const { FriendRequests, LisfOfFriend } = FriendScreenTabStatus;

/** What decides which view the friends' page shows. */
export interface TabFacts {
  /** The player has turned to this page, and may have opened another one over it. */
  isChosen: boolean;
  isFocused: boolean;
  /** How many requests wait. */
  count: number;
  /** A new record each time that a link opens the page. */
  params: { tabStatus?: string | number } | undefined;
}

/**
 * Whoever comes to the page sees waiting requests first, whatever its link says. While it is open a link decides. Back
 * from a profile or the search, the player goes on where they were.
 */
export function chooseTab(
  shown: FriendScreenTabStatus,
  before: TabFacts,
  now: TabFacts,
): FriendScreenTabStatus {
  const { isChosen, isFocused, count, params } = now;
  const isComing = isChosen && !before.isChosen;
  const isReturning = isFocused && !before.isFocused;
  if (isComing || (isFocused && !isReturning && count !== before.count))
    return count > 0 ? FriendRequests : LisfOfFriend;
  if (isReturning && count === 0) return LisfOfFriend;
  if (!params || params === before.params) return shown;
  return Number(params.tabStatus ?? LisfOfFriend) === FriendRequests ? FriendRequests : LisfOfFriend;
}
