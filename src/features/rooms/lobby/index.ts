export { InviteItem } from './invites/InviteItem';
