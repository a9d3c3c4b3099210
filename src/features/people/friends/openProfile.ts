import type { BasicUserInfo } from '@/api/records';
import { navigate } from '@/session';

/** Friendships and blocks can change there: `onChangeMutualStatus` renews what the player comes back to. */
export const openProfile = ({ uid }: Pick<BasicUserInfo, 'uid'>, onChangeMutualStatus: () => Promise<void>) =>
  navigate('Profile', { uid, onChangeMutualStatus });
