import type { ReactNode } from 'react';
import { Overlay } from './Overlay';

interface OverlayV2Props {
  isVisible: boolean;
  onBackdropPress?: () => void;
  children?: ReactNode;
}

const wholeScreen = {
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
} as const;
const dimmed = { backgroundColor: 'rgba(0, 0, 0, 0.6)' };

/** The whole screen as a stage, dimmed. */
export function OverlayV2(props: OverlayV2Props) {
  return <Overlay {...props} overlayStyle={wholeScreen} backdropStyle={dimmed} />;
}
