export { CreatorProfile } from './CreatorProfile';
export { displayNameOf } from './displayNameOf';
export { InviteFriendComponent } from './InviteFriendComponent';
export type { FriendWithInviteInfo } from './InviteFriendItem';
export { OtherUserProfile } from './OtherUserProfile';
