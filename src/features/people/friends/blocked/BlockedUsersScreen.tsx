import type { BasicUserInfo } from '@/api/records';
import { i18n } from '@/i18n';
import { EmptyState, Page, PagedList } from '@/ui/page';
import { PLAYER_ROW } from '@/ui/players';
import { openProfile } from '../openProfile';
import { BlockedUserItem } from './BlockedUserItem';
import { useBlockedUsers } from './useBlockedUsers';

export function BlockedUsersScreen() {
  const { list, unblock } = useBlockedUsers();
  const openPlayer = (player: BasicUserInfo) => openProfile(player, list.refresh);
  return (
    <Page title={i18n.t('BlockedUserList')}>
      <PagedList
        list={list}
        keyExtractor={({ id }) => String(id)}
        rowHeight={PLAYER_ROW}
        renderItem={({ item }) => (
          <BlockedUserItem blockedUser={item} onPress={openPlayer} onPressCancelBlock={unblock} />
        )}
        empty={<EmptyState text={i18n.t('NoBlockedUsersNotice')} />}
      />
    </Page>
  );
}
