import { useRoute, type RouteProp } from '@react-navigation/native';
import { useAuth, type MainParams } from '@/session';
import { OtherProfile } from './other/OtherProfile';
import { MyProfile } from './own/MyProfile';

/** A player's profile: the player's own, or somebody else's. */
export function ProfileScreen() {
  const { uid, onChangeMutualStatus } = useRoute<RouteProp<MainParams, 'Profile'>>().params ?? {};
  const ownUid = useAuth((state) => state.userInfo.uid);
  if (uid === undefined || uid === ownUid) return <MyProfile />;
  // Opened for another player, the same screen starts afresh.
  return <OtherProfile key={uid} uid={uid} onChangeMutualStatus={onChangeMutualStatus} />;
}
