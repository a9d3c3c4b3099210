import type { BasicUserInfo } from '@/api/records';
import { navigate } from '@/session';

/**
 * Opens a player's profile. A friendship or block can change there: `onChangeMutualStatus` then reloads the list below it.
 */
export const openProfile = ({ uid }: Pick<BasicUserInfo, 'uid'>, onChangeMutualStatus: () => unknown) =>
  navigate('Profile', { uid, onChangeMutualStatus });
