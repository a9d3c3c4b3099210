export { CreatorProfile } from './CreatorProfile';
export { displayNameOf } from './displayNameOf';
export { InviteFriendComponent } from './InviteFriendComponent';
export { OtherUserProfile } from './OtherUserProfile';
export { PLAYER_ROW, PlayerRow } from './PlayerRow';
export { UserProfile } from './UserProfile';
