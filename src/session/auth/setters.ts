import { auth, type Auth } from './store';

type Next<Value> = Value | ((latest: Value) => Value);

/** Takes a value, or a function of the latest one for changes that may come together. */
const setterOf =
  <K extends keyof Auth>(member: K) =>
  (next: Next<Auth[K]>) =>
    auth.setState((state) => {
      const value = typeof next === 'function' ? (next as (latest: Auth[K]) => Auth[K])(state[member]) : next;
      return { [member]: value } as Pick<Auth, K>;
    });

/** Sign-up, sign-in and the password reset hand over the token they got: the login load starts. */
export const setUidToken = setterOf('uidToken');
export const setIsLoading = setterOf('isLoading');
export const setUserPenalty = setterOf('userPenalty');
export const setRegionCode = setterOf('regionCode');
export const setUserInfo = setterOf('userInfo');
export const setUserCoinAmount = setterOf('userCoinAmount');
export const setUserCubeAmount = setterOf('userCubeAmount');
export const setUserQuestList = setterOf('userQuestList');
export const setCanClaimOfflineReward = setterOf('canClaimOfflineReward');
export const setTripState = setterOf('tripState');
export const setProductSaleList = setterOf('productSaleList');
export const setProductPurchaseList = setterOf('productPurchaseList');
export const setUserEmoticonPacks = setterOf('userEmoticonPacks');
export const setFriendRequestCount = (count: number) =>
  auth.setState({ friendRequestCount: count, friendBadgeCount: count });
export const setNewChatCount = setterOf('newChatCount');
