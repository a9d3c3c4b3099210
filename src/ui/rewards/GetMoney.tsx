import { useEffect, useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { IMAGE_CDN_URL } from '@/api/config';
import type { Money } from '@/api/records';
import { MotionView } from '@/platform/motion';
import { ImageAssets, SCREEN_HEIGHT, SCREEN_WIDTH } from '../theme';
import { Picture } from '../widgets';
import { playOnce } from './playOnce';

const JINGLE = `${IMAGE_CDN_URL}/rewards/coin.mp3`;
const SIZE = 70;
const SPREAD = 50;
const PIECES = 15;
const RISE_MS = 2000;
const GAP_MS = 100;

const HEIGHT = SCREEN_HEIGHT * 0.8;
const rise = [{ opacity: 0 }, { at: 0.05, y: HEIGHT * -0.05 }, { y: -HEIGHT }];

const pictures = { pop: ImageAssets.coin, cube: ImageAssets.cube } satisfies Record<Money, unknown>;

interface GetMoneyProps {
  kind: Money;
  onEnd?: () => void;
  style?: StyleProp<ViewStyle>;
}

const offset = () => Math.floor(Math.random() * SPREAD) * (Math.random() < 0.5 ? -1 : 1);

/** Money flies up from the middle of the screen. Show it when the back end has given the reward, never before. */
export function GetMoney({ kind, onEnd, style }: GetMoneyProps) {
  const [places] = useState(() =>
    Array.from({ length: PIECES }, () => ({
      left: (SCREEN_WIDTH - SIZE) / 2 + offset(),
      top: (SCREEN_HEIGHT - SIZE) / 2 + offset(),
    })),
  );
  useEffect(() => playOnce(JINGLE), []);
  return (
    <View style={[styles.sky, style]} pointerEvents="none">
      {places.map((place, index) => (
        <MotionView
          key={index}
          frames={rise}
          duration={RISE_MS}
          delay={index * GAP_MS}
          onEnd={index === PIECES - 1 ? onEnd : undefined}
          style={[styles.piece, place]}
        >
          <Picture source={pictures[kind]} style={styles.picture} />
        </MotionView>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  sky: {
    position: 'absolute',
    left: 0,
    top: 0,
    width: SCREEN_WIDTH,
    height: SCREEN_HEIGHT,
    zIndex: 999999990,
  },
  piece: { position: 'absolute' },
  picture: { width: SIZE, height: SIZE },
});
