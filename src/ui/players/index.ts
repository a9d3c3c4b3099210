export { CreatorProfile } from './CreatorProfile';
export { displayNameOf } from './displayNameOf';
export { InviteFriendComponent } from './InviteFriendComponent';
export { OtherUserProfile } from './OtherUserProfile';
export { PLAYER_ROW, placePlayerRow } from './placePlayerRow';
export { PlayerRow } from './PlayerRow';
export { UserProfile } from './UserProfile';
