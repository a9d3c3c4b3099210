import { StyleSheet, View } from 'react-native';
import { gradient, SCREEN_HEIGHT } from '../theme';
import { CrowdPicture } from './CrowdPicture';

/** The crowd of the start screen behind a mist, which is thinnest at the bottom. */
export function CrowdBackdrop() {
  return (
    <>
      <CrowdPicture style={styles.cover} />
      <View style={[styles.cover, styles.mist]} />
    </>
  );
}

const styles = StyleSheet.create({
  /** As high as the screen even while a keyboard takes half of it. */
  cover: { position: 'absolute', top: 0, left: 0, width: '100%', height: SCREEN_HEIGHT },
  mist: gradient('linear-gradient(#FFF8FD 45%, rgba(255, 248, 253, 0.85) 68%, rgba(255, 248, 253, 0.35))'),
});
