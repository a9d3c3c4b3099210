import { FriendScreenTabStatus } from './FriendScreenTabStatus';

const { FriendRequests, LisfOfFriend } = FriendScreenTabStatus;

/** What decides which view the friends' page shows. */
export interface TabFacts {
  isFocused: boolean;
  /** How many requests wait. */
  count: number;
  /** A new record each time that a link opens the page. */
  params: { tabStatus?: string | number } | undefined;
}

/** Whoever comes to the page sees waiting requests first, whatever its link says. While it is open a link decides. */
export function chooseTab(
  shown: FriendScreenTabStatus,
  before: TabFacts,
  now: TabFacts,
): FriendScreenTabStatus {
  const { isFocused, count, params } = now;
  if (isFocused && (!before.isFocused || count !== before.count))
    return count > 0 ? FriendRequests : LisfOfFriend;
  if (!params || params === before.params) return shown;
  return Number(params.tabStatus ?? LisfOfFriend) === FriendRequests ? FriendRequests : LisfOfFriend;
}
