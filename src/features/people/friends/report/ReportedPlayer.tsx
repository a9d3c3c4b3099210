import { FavoriteFriend, type BasicUserInfo } from '@/api/records';
import type { MainParams } from '@/session';
import { PlayerRow } from '@/ui/players';

/** The reported player, as described by the screen that opened the report. */
export function ReportedPlayer(player: MainParams['Report']) {
  const { uidToReport: uid, username = '', displayName = '', nickname = '', avatarImagePath = '' } = player;
  const known: BasicUserInfo = {
    uid,
    username: String(username),
    userProfile: { displayName: String(displayName) },
    userAvatar: { avatar: { imagePath: avatarImagePath } },
    // As a close friend, so that the nickname is written in purple.
    userFriend:
      nickname && displayName
        ? { id: 0, targetUid: uid, nickname, favoriteFriend: FavoriteFriend.favoriteFriend }
        : null,
  };
  return <PlayerRow player={known} />;
}
