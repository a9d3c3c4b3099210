import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ItemProfileTheme } from '@/api/users/records';
import { FriendCountArea } from './FriendCountArea';
import { WithCharm } from './WithCharm';

interface ButtonRowProps {
  theme: ItemProfileTheme | null | undefined;
  friendCount: number | undefined;
  /** For example the one that sends a friend request. */
  button?: ReactNode;
}

/** A button, if there is one, and how many friends the player has. */
export const ButtonRow = ({ theme, friendCount, button }: ButtonRowProps) => (
  <View style={styles.row}>
    {button && (
      <WithCharm corner="left" imagePath={theme?.leftButtonDecoImagePath}>
        {button}
      </WithCharm>
    )}
    <FriendCountArea friendCount={friendCount} theme={theme} />
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 12 } });
