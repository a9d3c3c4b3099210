import { auth, type Auth } from './store';

const setterOf =
  <K extends keyof Auth>(member: K) =>
  (value: Auth[K]) =>
    auth.setState({ [member]: value } as Pick<Auth, K>);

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
export const setProductSaleList = setterOf('productSaleList');
export const setProductPurchaseList = setterOf('productPurchaseList');
export const setUserEmoticonPacks = setterOf('userEmoticonPacks');
export const setFriendRequestCount = setterOf('friendRequestCount');
export const setNewChatCount = setterOf('newChatCount');
