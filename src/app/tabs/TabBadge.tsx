import { StyleSheet, View } from 'react-native';
import { useAuth } from '@/session';
import { Text, ThemeColors, usePrimaryColor } from '@/ui';

/** Only the first ten friend requests are counted, so ten is shown as "9+". */
export const countText = (count: number) => (count > 9 ? '9+' : String(count));

/** How many friend requests wait. */
export function FriendsBadge() {
  const count = useAuth((state) => state.friendBadgeCount);
  const backgroundColor = usePrimaryColor();
  if (count === 0) return null;
  return (
    <View style={[styles.pill, { backgroundColor }]}>
      <Text style={styles.count}>{countText(count)}</Text>
    </View>
  );
}

export function ChatsDot() {
  const hasNew = useAuth((state) => state.newChatCount > 0);
  const backgroundColor = usePrimaryColor(ThemeColors.alertRed);
  return hasNew ? <View style={[styles.dot, { backgroundColor }]} /> : null;
}

const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    top: -4,
    left: '62%',
    borderRadius: 10,
    paddingHorizontal: 5,
    minWidth: 17,
    alignItems: 'center',
  },
  count: { color: ThemeColors.white, fontSize: 11, fontWeight: 'bold' },
  dot: { position: 'absolute', top: 0, left: '70%', width: 10, height: 10, borderRadius: 5 },
});
