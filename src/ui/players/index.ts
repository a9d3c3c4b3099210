export { avatarPathOf } from './avatarPathOf';
export { CreatorProfile } from './CreatorProfile';
export { displayNameOf } from './displayNameOf';
export { InviteFriendComponent } from './InviteFriendComponent';
export { nameOf } from './nameOf';
export { OtherUserProfile } from './OtherUserProfile';
export { ownNameOf } from './ownNameOf';
export { PLAYER_ROW, PlayerRow } from './PlayerRow';
export { UserProfile } from './UserProfile';
