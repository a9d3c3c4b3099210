import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageAssets, MotionView, Picture, SCREEN_HEIGHT } from '@/ui';

const COINS = 10;
const flyUp = [{ opacity: 0, scale: 0.4 }, { at: 0.5 }, { y: -SCREEN_HEIGHT }];

/** Ten coins that pop up one after another and fly off to the balance. */
export function CoinBurst() {
  const [places] = useState(() =>
    Array.from({ length: COINS }, () => ({
      left: `${35 + Math.random() * 20}%` as const,
      top: `${35 + Math.random() * 15}%` as const,
    })),
  );
  return (
    <View style={styles.sky} pointerEvents="none">
      {places.map((place, index) => (
        <MotionView
          key={index}
          frames={flyUp}
          duration={1000}
          delay={index * 50}
          style={[styles.coin, place]}
        >
          <Picture source={ImageAssets.coin_single} style={styles.picture} />
        </MotionView>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  sky: { ...StyleSheet.absoluteFill, overflow: 'visible' },
  coin: { position: 'absolute' },
  picture: { width: 44, height: 44 },
});
