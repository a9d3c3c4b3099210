export { AvatarListView } from './avatars/AvatarListView';
export { AvatarPurchaseModal } from './avatars/AvatarPurchaseModal';
export { currentVersionOf } from './deal/currentVersionOf';
export { InventoryListView } from './shelves/InventoryListView';
export { EmoticonPackListView } from './stickers/EmoticonPackListView';
