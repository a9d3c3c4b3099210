import { memo } from 'react';
import type { BasicUserInfo } from '@/api/records';
import type { BlockInfo } from '@/api/users/records';
import { i18n } from '@/i18n';
import { PillButton } from '@/ui/page';
import { PlayerRow } from '@/ui/players';

interface BlockedUserItemProps {
  blockedUser: BlockInfo;
  onPress: (player: BasicUserInfo) => void;
  onPressCancelBlock: (uid: number) => void;
}

export const BlockedUserItem = memo(function BlockedUserItem({
  blockedUser: { blockGetter, blockGetterUid },
  onPress,
  onPressCancelBlock,
}: BlockedUserItemProps) {
  const text = i18n.t('Unblock');
  const { username } = blockGetter;
  return (
    <PlayerRow player={blockGetter} onPress={() => onPress(blockGetter)}>
      <PillButton
        text={text}
        label={`${text}, ${username ? `@${username}` : i18n.t('Unknown')}`}
        onPress={() => onPressCancelBlock(blockGetterUid)}
      />
    </PlayerRow>
  );
});
