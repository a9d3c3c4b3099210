import { StyleSheet } from 'react-native';
import { Picture, SCREEN_HEIGHT } from '@/ui';

const SIZE = 0.33 * SCREEN_HEIGHT;

/** The turtle on the ground of the sea. */
export const Floor = ({ turtleImage }: { turtleImage: string }) => (
  <Picture source={turtleImage} size={SIZE} style={styles.turtle} />
);

const styles = StyleSheet.create({
  turtle: {
    position: 'absolute',
    bottom: 0.18 * SCREEN_HEIGHT + 35,
    alignSelf: 'center',
    width: SIZE,
    height: SIZE,
  },
});
