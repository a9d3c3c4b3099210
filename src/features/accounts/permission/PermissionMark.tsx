import { StyleSheet, View } from 'react-native';
import { Icon, ThemeColors } from '@/ui';

export type PermissionAnswer = 'accepted' | 'rejected';

const looks = {
  accepted: { icon: 'checkmark', colour: ThemeColors.primary },
  rejected: { icon: 'close', colour: ThemeColors.lightGray },
} as const;

/** Shows whether the player has allowed push messages; empty before the first answer. */
export function PermissionMark({ answer }: { answer: PermissionAnswer | undefined }) {
  const look = answer && looks[answer];
  return (
    <View style={[styles.mark, look && { backgroundColor: look.colour, borderColor: look.colour }]}>
      {look && <Icon name={look.icon} size={26} color={ThemeColors.white} />}
    </View>
  );
}

const styles = StyleSheet.create({
  mark: {
    width: 40,
    height: 40,
    borderRadius: 20,
    borderWidth: 3,
    borderColor: ThemeColors.primary,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
