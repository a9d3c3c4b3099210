import { useEffect, useState, useSyncExternalStore } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { FrameOverlay, frameSize } from '../frame';
import { inLanguage } from '../inLanguage';
import { FONT } from '../look';
import { MotionView } from '../motion';
import { showing } from './showing';
import type { ShownAd } from './showing';
import { ToyPicture } from './ToyPicture';
import { toys } from './toys';

const SECONDS = { rewarded: 5, interstitial: 3 };

/** Plays the stand-in's ads over the whole app. */
export function AdPlayer() {
  const ad = useSyncExternalStore(showing.subscribe, showing.get);
  return ad ? <PlayingAd ad={ad} /> : null;
}

function PlayingAd({ ad }: { ad: ShownAd }) {
  const length = SECONDS[ad.kind];
  const [left, setLeft] = useState<number>(length);
  const [toy] = useState(() => toys()[Math.floor(Math.random() * toys().length)]);
  const isOver = left === 0;

  useEffect(() => {
    if (isOver) return;
    const timer = setTimeout(() => setLeft(left - 1), 1000);
    return () => clearTimeout(timer);
  }, [left, isOver]);

  const handleClose = () => {
    if (showing.get() !== ad) return;
    showing.set(null);
    ad.onClose(isOver);
  };

  if (!toy) return null;
  const [backdrop, body, shade] = toy.colors;
  return (
    <FrameOverlay onBack={handleClose}>
      <View style={[styles.page, { backgroundColor: backdrop }]}>
        <View style={styles.track}>
          <MotionView
            frames={[{ x: -frameSize.SCREEN_WIDTH }, {}]}
            duration={length * 1000}
            easing="linear"
            style={[styles.bar, { backgroundColor: shade }]}
          />
        </View>
        <View style={styles.top}>
          <Text style={styles.tag}>{inLanguage('Ad', '광고')}</Text>
          <Text style={styles.tag} accessibilityLiveRegion="polite">
            {describe(ad, left)}
          </Text>
          <Pressable
            onPress={handleClose}
            hitSlop={12}
            accessibilityRole="button"
            accessibilityLabel={inLanguage('Close the ad', '광고 닫기')}
            style={[styles.close, isOver && { backgroundColor: shade }]}
          >
            <Text style={[styles.cross, isOver && styles.lightCross]}>✕</Text>
          </Pressable>
        </View>
        <View style={styles.middle}>
          <ToyPicture color={body} shade={shade} />
          <Text style={[styles.name, { color: shade }]}>{toy.name}</Text>
          <Text style={styles.line}>{toy.line}</Text>
        </View>
        <Text style={styles.small}>
          {inLanguage('A toy that does not exist. Yet.', '아직은 세상에 없는 장난감이에요.')}
        </Text>
      </View>
    </FrameOverlay>
  );
}

function describe({ kind }: ShownAd, left: number) {
  if (kind === 'interstitial')
    return left ? inLanguage(`${left} s`, `${left}초`) : inLanguage('Thank you!', '고마워요!');
  return left
    ? inLanguage(`Reward in ${left} s`, `${left}초 뒤 보상`)
    : inLanguage('Reward earned!', '보상 획득!');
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
    fontFamily: FONT,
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
  name: { fontFamily: FONT, marginTop: 32, fontSize: 36, fontWeight: '800', textAlign: 'center' },
  line: { fontFamily: FONT, marginTop: 8, fontSize: 17, color: '#4B3D6B', textAlign: 'center' },
  small: { fontFamily: FONT, fontSize: 13, color: '#6B5D8A', textAlign: 'center' },
});
