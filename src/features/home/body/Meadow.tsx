import { useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';
import { IMAGE_CDN_URL } from '@/api/config';
import { Picture, SCREEN_WIDTH } from '@/ui';

const MEADOW = `${IMAGE_CDN_URL}/home/meadow.png`;

/** The end of the tab: room enough to scroll the last section free of the two buttons, and something to find there. */
export function Meadow() {
  const isReady = useDeferredValue(true, false);
  return (
    <View style={styles.ground}>
      {isReady && <Picture source={MEADOW} size={SCREEN_WIDTH} contentFit="cover" style={styles.picture} />}
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { alignSelf: 'stretch', height: 400 },
  picture: { width: '100%', height: '100%' },
});
