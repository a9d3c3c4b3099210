import type { StyleProp, ViewStyle } from 'react-native';
import type { PictureSource } from '../widgets';
import type { ShownFrame } from './createShownFrame';

export interface FrameStackProps {
  /** Made with `createShownFrame`. */
  shownFrame: ShownFrame;
  /** All are loaded from the start on. */
  pictures: readonly PictureSource[];
  /** Their longer side on screen, in points: only decides how large the pictures are loaded. */
  size: number;
  contentFit?: 'contain' | 'cover' | 'fill';
  /** Gives the stack its place and size. */
  style?: StyleProp<ViewStyle>;
}
