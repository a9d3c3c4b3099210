export { UserProfileInfoModal } from './card/UserProfileInfoModal';
