import { StyleSheet, View } from 'react-native';
import { useAuth } from '@/session';
import { gradient, ImageAssets, Picture } from '@/ui';

/** The crowd of the start screen, shining through from below. */
export function Backdrop() {
  const isKorean = useAuth((state) => state.regionCode === 'KR');
  return (
    <>
      <Picture
        source={isKorean ? ImageAssets.startScreenBackground : ImageAssets.startScreenBackgroundGlobal}
        contentFit="cover"
        style={styles.cover}
      />
      <View style={[styles.cover, styles.mist]} />
    </>
  );
}

const styles = StyleSheet.create({
  cover: { position: 'absolute', inset: 0, width: '100%', height: '100%' },
  mist: gradient('linear-gradient(#FFF8FD 40%, rgba(255, 248, 253, 0.8) 65%, rgba(255, 248, 253, 0.35))'),
});
