export { cardOf } from './card/cardOf';
export { UserProfileInfoModal } from './card/UserProfileInfoModal';
