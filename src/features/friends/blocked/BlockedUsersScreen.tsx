import type { BasicUserInfo } from '@/api/records';
import { i18n } from '@/i18n';
import { alert } from '@/platform/alert';
import { EmptyState, Page, PagedList, useFresh } from '@/ui/page';
import { openProfile } from '../openProfile';
import { BlockedUserItem } from './BlockedUserItem';
import { useBlockedUsers } from './useBlockedUsers';

export function BlockedUsersScreen() {
  const { list, unblock } = useBlockedUsers();
  const { refresh } = list;
  useFresh(refresh);
  const openPlayer = (player: BasicUserInfo) => openProfile(player, refresh);
  const handleUnblock = (uid: number) =>
    alert(i18n.t('CancelBlockAlertTitle'), '', [
      { text: i18n.t('Yes'), onPress: () => void unblock(uid) },
      { text: i18n.t('No'), style: 'cancel' },
    ]);
  return (
    <Page title={i18n.t('BlockedUserList')}>
      <PagedList
        list={list}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <BlockedUserItem blockedUser={item} onPress={openPlayer} onPressCancelBlock={handleUnblock} />
        )}
        empty={<EmptyState text={i18n.t('NoBlockedUsersNotice')} />}
      />
    </Page>
  );
}
