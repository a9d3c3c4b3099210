import { CollectionAPI } from '@/api/collections';
import { FriendAPI } from '@/api/friend';
import { ItemsAPI } from '@/api/items';
import type { ItemMotion, UserItemCount } from '@/api/items/records';
import { UsersAPI } from '@/api/users';
import { shiftToLocalTime } from '@/i18n/time';
import { crashReports } from '@/platform/crashReports';
import { auth } from './store';

/** Loads the player's record. An active penalty ends the session's use: the penalty gate opens. */
export async function getUserInfo() {
  const { user, penaltyList, questInfoList, userVerified } = await UsersAPI.getUserInfo();
  const penalty = penaltyList.at(-1);
  if (penalty && shiftToLocalTime(penalty.until).valueOf() > Date.now())
    auth.setState({ userPenalty: { ...penalty, user }, uidToken: '', isLoading: true });
  crashReports.setUserId(String(user.uid));
  auth.setState({
    userCoinAmount: user.coin,
    userCubeAmount: user.cube,
    regionCode: user.regionCode ?? auth.getState().regionCode,
    userInfo: user,
    userQuestList: questInfoList,
    isVerify: userVerified,
  });
}

const setCanTrade = (canTrade: boolean) =>
  auth.setState((state) => ({ userItemsProgress: { ...state.userItemsProgress, canTrade } }));

export function applyItemCounts(counts: UserItemCount[]) {
  auth.setState({
    userItemCounts: counts.filter(({ count }) => count > 0),
    userInventoryMap: new Map(counts.map((count) => [count.itemId, count])),
  });
  setCanTrade(true);
}

export async function getUserItemCounts() {
  setCanTrade(false);
  try {
    applyItemCounts((await ItemsAPI.getUserItemCounts()).userItemCounts);
  } catch (error) {
    // The old counts still stand, so trading goes on with them.
    setCanTrade(true);
    throw error;
  }
}

export async function getCollections() {
  auth.setState({ collections: (await CollectionAPI.getAllCollections()).collections });
}

export async function getHomeData() {
  auth.setState({ homeData: (await UsersAPI.getHomeInfo()).homeData });
}

export async function getEmoticonInfo() {
  auth.setState({ userEmoticonPacks: (await UsersAPI.getEmoticonPacks()).userEmoticonPacks });
}

export async function getFriendRequestCount() {
  try {
    const page = await FriendAPI.getRequestedFriendList({ limit: 10, lastRequestId: 0 });
    auth.setState({ friendRequestCount: page.requestWithBasicUserInfoList.length });
  } catch (error) {
    console.log('The friend requests could not be counted:', error);
  }
}

/** An item's motions, asked for once; after a failure the next call asks again. */
export async function getItemMotions(itemId: number): Promise<ItemMotion[]> {
  const known = auth.getState().itemMotionMap;
  const cached = known.get(itemId);
  if (cached) return cached;
  try {
    const { itemMotions } = await ItemsAPI.getItemMotions({ itemId });
    known.set(itemId, itemMotions);
    return itemMotions;
  } catch {
    return [];
  }
}
