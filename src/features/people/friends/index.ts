export { blockPlayer, chatLeft } from './state/block';
export { friendControl, isBlocked, type FriendAction, type FriendState } from './state/FriendState';
export { FavoriteFriendComponent } from './nickname/FavoriteFriendComponent';
export { FriendStateButton } from './state/FriendStateButton';
export { useFriendState } from './state/useFriendState';
