import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Overlay } from './Overlay';

interface OverlayV2Props {
  isVisible: boolean;
  onBackdropPress?: () => void;
  children?: ReactNode;
}

/** The whole screen as a stage, dimmed. */
export function OverlayV2(props: OverlayV2Props) {
  return <Overlay {...props} overlayStyle={styles.stage} backdropStyle={styles.dimmed} />;
}

const styles = StyleSheet.create({
  stage: {
    width: '100%',
    height: '100%',
    padding: 0,
    borderRadius: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'transparent',
    boxShadow: 'none',
    // A press beside the content belongs to the backdrop.
    pointerEvents: 'box-none',
  },
  dimmed: { backgroundColor: 'rgba(0, 0, 0, 0.6)' },
});
