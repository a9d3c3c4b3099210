import { StyleSheet } from 'react-native';
import type { BasicUserInfo } from '@/api/records';
import { i18n } from '@/i18n';
import { onFriendNews } from '@/session';
import { NotificationSettingButton } from '@/ui';
import { EmptyState, PagedList, useAutoRefresh } from '@/ui/page';
import { PLAYER_ROW } from '@/ui/players';
import { openProfile } from '../openProfile';
import { RequestItem } from './RequestItem';
import { useFriendRequests } from './useFriendRequests';

/** The friend requests that the player has received. */
export function FriendRequestList({ isShown }: { isShown: boolean }) {
  const { list, answer } = useFriendRequests();
  const { refresh } = list;
  useAutoRefresh(refresh, { isShown, news: onFriendNews });
  const openSender = (sender: BasicUserInfo) => openProfile(sender, refresh);
  return (
    <PagedList
      list={list}
      rowHeight={PLAYER_ROW}
      keyExtractor={({ requestSenderUid }) => String(requestSenderUid)}
      ListHeaderComponent={
        list.items?.length ? <NotificationSettingButton containerStyle={styles.setting} /> : null
      }
      renderItem={({ item }) => <RequestItem request={item} onPress={openSender} onAnswer={answer} />}
      empty={<EmptyState text={i18n.t('NoFriendRequestMessage')} />}
    />
  );
}

const styles = StyleSheet.create({ setting: { marginRight: 24, marginBottom: 12 } });
