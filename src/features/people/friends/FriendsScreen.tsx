import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { i18n } from '@/i18n';
import { navigate } from '@/session';
import { Header, IconButton, LeftArrowGoBackButton } from '@/ui';
import { KeptView, Page, ViewSwitch } from '@/ui/page';
import { FriendScreenTabStatus } from './FriendScreenTabStatus';
import { FriendList } from './list/FriendList';
import { FriendRequestList } from './requests/FriendRequestList';
import { useFriendsTab } from './useFriendsTab';

const { FriendRequests, LisfOfFriend } = FriendScreenTabStatus;

const views = [
  { id: LisfOfFriend, text: i18n.t('FriendList') },
  { id: FriendRequests, text: i18n.t('FriendRequest') },
] as const;

/** The player's friends and friend requests. Opens as a tab, or as a page of its own. */
export function FriendsScreen() {
  const isTab = useNavigation().getState()?.type === 'tab';
  const [tab, setTab] = useFriendsTab();
  return (
    <Page
      header={
        <Header
          leftSideRenderItem={isTab ? undefined : () => <LeftArrowGoBackButton style={styles.back} />}
          centerRenderItem={() => <ViewSwitch views={views} selected={tab} onSelect={setTab} />}
          rightSideRenderItem={() => (
            <IconButton
              icon="person-add"
              label={i18n.t('FindFriend')}
              onPress={() => navigate('SearchFriend')}
            />
          )}
        />
      }
    >
      <KeptView isShown={tab === LisfOfFriend} isLazy>
        <FriendList isShown={tab === LisfOfFriend} />
      </KeptView>
      <KeptView isShown={tab === FriendRequests} isLazy>
        <FriendRequestList isShown={tab === FriendRequests} />
      </KeptView>
    </Page>
  );
}

const styles = StyleSheet.create({ back: { width: 40, marginLeft: 0 } });
