import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { darkViolet } from '@/platform/candy';
import { Overlay, type OverlayProps } from './Overlay';

interface OverlayV2Props extends Pick<
  OverlayProps,
  'isVisible' | 'onBackdropPress' | 'onBack' | 'isShownWhenCovered' | 'closesWhenCovered' | 'label'
> {
  /** How dark the screen behind gets. */
  dimming?: number;
  children?: ReactNode;
}

/** Dims the whole screen and shows its children in the middle, without a panel behind them. */
export function OverlayV2({ dimming = 0.6, ...rest }: OverlayV2Props) {
  const backdrop = { backgroundColor: darkViolet(dimming) };
  return <Overlay {...rest} overlayStyle={styles.stage} backdropStyle={backdrop} />;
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
});
