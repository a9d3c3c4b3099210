import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { i18n } from '@/i18n';
import { shownAd, type ShownAd } from '@/platform/ads/shownAd';
import { randomOf } from '@/platform/randomOf';
import { FrameOverlay } from '@/platform/frame';
import { useValue } from '@/platform/useValue';
import { MotionView, SCREEN_WIDTH, Text } from '@/ui';
import { ToyPicture } from './ToyPicture';
import { toys } from './toys';

const SECONDS = { rewarded: 5, interstitial: 3 };

/** Plays the ads of the ad network's local stand-in, over the whole app. */
export function AdPlayer() {
  const ad = useValue(shownAd);
  return ad ? <PlayingAd ad={ad} /> : null;
}

function PlayingAd({ ad }: { ad: ShownAd }) {
  const length = SECONDS[ad.kind];
  const [left, setLeft] = useState<number>(length);
  const [toy] = useState(() => randomOf(toys));
  const isOver = left === 0;

  useEffect(() => {
    if (isOver) return;
    const timer = setTimeout(() => setLeft(left - 1), 1000);
    return () => clearTimeout(timer);
  }, [left, isOver]);

  const handleClose = () => {
    if (shownAd.get() !== ad) return;
    shownAd.set(null);
    ad.onClose(isOver);
  };

  if (!toy) return null;
  const [backdrop, body, shade] = toy.colors;
  return (
    <FrameOverlay onBack={handleClose}>
      <View style={[styles.page, { backgroundColor: backdrop }]}>
        <View style={styles.track}>
          <MotionView
            frames={[{ x: -SCREEN_WIDTH }, {}]}
            duration={length * 1000}
            easing="linear"
            style={[styles.bar, { backgroundColor: shade }]}
          />
        </View>
        <View style={styles.top}>
          <Text style={styles.tag}>{i18n.t('Ad')}</Text>
          <Text style={styles.tag} accessibilityLiveRegion="polite">
            {describe(ad, left)}
          </Text>
          <Pressable
            onPress={handleClose}
            hitSlop={12}
            accessibilityRole="button"
            accessibilityLabel={i18n.t('AdClose')}
            style={[styles.close, isOver && { backgroundColor: shade }]}
          >
            <Text style={[styles.cross, isOver && styles.lightCross]}>{'✕'}</Text>
          </Pressable>
        </View>
        <View style={styles.middle}>
          <ToyPicture color={body} shade={shade} />
          <Text style={[styles.name, { color: shade }]}>{i18n.t(toy.name)}</Text>
          <Text style={styles.line}>{i18n.t(toy.line)}</Text>
        </View>
        <Text style={styles.small}>{i18n.t('AdSmallPrint')}</Text>
      </View>
    </FrameOverlay>
  );
}

function describe({ kind }: ShownAd, seconds: number) {
  const isRewarded = kind === 'rewarded';
  if (seconds === 0) return i18n.t(isRewarded ? 'AdRewardEarned' : 'AdThanks');
  return i18n.t(isRewarded ? 'AdRewardIn' : 'AdSecondsLeft', { seconds });
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: 20, paddingBottom: 36 },
  track: {
    height: 5,
    marginHorizontal: -20,
    overflow: 'hidden',
    backgroundColor: 'rgba(255, 255, 255, 0.6)',
  },
  bar: { height: 5, borderTopRightRadius: 3, borderBottomRightRadius: 3 },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: 36 },
  tag: {
    paddingHorizontal: 14,
    paddingVertical: 7,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: 'rgba(255, 255, 255, 0.75)',
    color: '#4B3D6B',
    fontSize: 14,
    fontWeight: '700',
  },
  close: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.75)',
  },
  cross: { fontSize: 17, fontWeight: '700', color: '#4B3D6B' },
  lightCross: { color: '#FFFFFF' },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  name: { marginTop: 32, fontSize: 36, fontWeight: '800', textAlign: 'center' },
  line: { marginTop: 8, fontSize: 17, color: '#4B3D6B', textAlign: 'center' },
  small: { fontSize: 13, color: '#6B5D8A', textAlign: 'center' },
});
