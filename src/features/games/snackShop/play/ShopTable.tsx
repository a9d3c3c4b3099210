import { StyleSheet } from 'react-native';
import type { TycoonGameInfo } from '@/api/tycoonGame';
import { Picture, SCREEN_HEIGHT, SCREEN_WIDTH } from '@/ui';
import { TABLE_HEIGHT } from './layout';

/** The table that hides the feet of the customers, with the decorations along its edge. */
export const ShopTable = ({ gameInfo }: { gameInfo: TycoonGameInfo }) => (
  <>
    <Picture source={gameInfo.tableImage} size={SCREEN_WIDTH} contentFit="fill" style={styles.table} />
    <Picture source={gameInfo.imageResources.tableDecorator} size={SCREEN_WIDTH} style={styles.things} />
  </>
);

const DECORATIONS_HEIGHT = (270 / 780) * SCREEN_WIDTH;

const styles = StyleSheet.create({
  table: {
    position: 'absolute',
    left: 0,
    top: SCREEN_HEIGHT - TABLE_HEIGHT,
    width: SCREEN_WIDTH,
    height: SCREEN_WIDTH,
  },
  things: {
    position: 'absolute',
    left: 0,
    bottom: 0.9 * TABLE_HEIGHT,
    width: SCREEN_WIDTH,
    height: DECORATIONS_HEIGHT,
  },
});
