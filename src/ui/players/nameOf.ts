import type { BasicUserInfo } from '@/api/records';
import { displayNameOf } from './displayNameOf';

/** `displayNameOf`, or else @ and the username: never empty. */
export const nameOf = (player: Pick<BasicUserInfo, 'username' | 'userFriend' | 'userProfile'>) =>
  displayNameOf(player) || `@${player.username}`;
