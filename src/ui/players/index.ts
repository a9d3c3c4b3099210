export { CreatorProfile } from './CreatorProfile';
export { displayNameOf } from './displayNameOf';
export { InviteFriendComponent } from './InviteFriendComponent';
export { OtherUserProfile } from './OtherUserProfile';
export { PlayerRow } from './PlayerRow';
export { UserProfile } from './UserProfile';
