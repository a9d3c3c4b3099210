import { StyleSheet, View } from 'react-native';
import { i18n, type TextKey } from '@/i18n';
import { useAuth, type TabParams } from '@/session';
import { Icon, PressableOpacity, SCREEN_HEIGHT, Text, ThemeColors, type IconName } from '@/ui';
import { ChatsDot, countText, FriendsBadge } from './TabBadge';

const LABEL_WIDTH = 0.07 * SCREEN_HEIGHT;
const IDLE_TINT = '#A0A3BD';

/** The tabs with an icon and a name: all but the raised one. */
export type PlainTab = Exclude<keyof TabParams, 'NPCNavigation'>;

interface TabLook {
  label: TextKey;
  icon: IconName;
  /** Space at the edge of the screen, and between the two tabs of one side. */
  margin: { marginLeft?: number; marginRight?: number };
  badge?: () => React.ReactNode;
}

const looks: Record<PlainTab, TabLook> = {
  Home: { label: 'Home', icon: 'home', margin: { marginLeft: 20 } },
  Item: { label: 'Fidgets', icon: 'file-tray', margin: { marginLeft: 10 } },
  Friends: { label: 'Friends', icon: 'people', margin: { marginRight: 10 }, badge: FriendsBadge },
  Chats: { label: 'Chat', icon: 'chatbubbles', margin: { marginRight: 20 }, badge: ChatsDot },
};

interface TabButtonProps {
  name: PlainTab;
  isSelected: boolean;
  onPress: (name: PlainTab) => void;
}

export function TabButton({ name, isSelected, onPress }: TabButtonProps) {
  const news = useAuth(({ friendBadgeCount, newChatCount }) => {
    if (name === 'Friends' && friendBadgeCount > 0) return `, ${countText(friendBadgeCount)}`;
    return name === 'Chats' && newChatCount > 0 ? `, ${i18n.t('New')}` : '';
  });
  const { label, icon, margin, badge: Badge } = looks[name];
  const color = isSelected ? ThemeColors.titleActive : IDLE_TINT;
  return (
    <PressableOpacity
      role="tab"
      aria-selected={isSelected}
      aria-label={i18n.t(label) + news}
      activeOpacity={0.6}
      style={[styles.tab, margin]}
      onPress={() => onPress(name)}
    >
      <View style={styles.icon}>
        <Icon name={icon} size={23} color={color} />
        {Badge && <Badge />}
      </View>
      <Text style={[styles.label, { color }]} numberOfLines={1}>
        {i18n.t(label)}
      </Text>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  tab: { flex: 1, height: 60, paddingBottom: 15, alignItems: 'center', justifyContent: 'flex-end' },
  icon: { width: LABEL_WIDTH, height: LABEL_WIDTH / 2, alignItems: 'center', justifyContent: 'center' },
  label: { width: LABEL_WIDTH, fontSize: 11, fontWeight: 'bold', textAlign: 'center' },
});
