import type { BasicUserInfo } from '@/api/records';

/** The picture of the avatar that a player has chosen, or "". */
export const avatarPathOf = (player: Pick<BasicUserInfo, 'userAvatar'> | undefined) =>
  player?.userAvatar?.avatar?.imagePath ?? '';
