export { AvatarListView } from './avatars/AvatarListView';
export { AvatarPurchaseModal } from './avatars/AvatarPurchaseModal';
export { InventoryListView } from './shelves/InventoryListView';
export { EmoticonPackListView } from './stickers/EmoticonPackListView';
