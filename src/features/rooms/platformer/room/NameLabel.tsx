import { StyleSheet, View } from 'react-native';
import type { BasicUserInfo } from '@/api/records';
import { Text, ThemeColors } from '@/ui';
import { nameOf } from '@/ui/players';

type Named = Pick<BasicUserInfo, 'username' | 'userFriend' | 'userProfile'>;

/** The name above a character: the nickname that the player has given a friend, otherwise the name that everybody sees. */
export function NameLabel({ member }: { member: Named }) {
  const isNickname = Boolean(member.userFriend?.nickname);
  return (
    <View style={styles.place} pointerEvents="none">
      <Text numberOfLines={1} style={[styles.name, isNickname && styles.nickname]}>
        {nameOf(member)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: -20, right: -20, bottom: 96, alignItems: 'center' },
  name: {
    maxWidth: '100%',
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: 'rgba(30, 14, 70, 0.55)',
    color: ThemeColors.white,
    fontSize: 12,
    fontWeight: 'bold',
  },
  nickname: { color: '#E7C4FF' },
});
