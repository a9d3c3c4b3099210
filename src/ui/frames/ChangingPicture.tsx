import { useLayoutEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { PictureSource } from '../widgets';
import { createShownFrame } from './createShownFrame';
import { FrameStack } from './FrameStack';

interface ChangingPictureProps {
  pictures: readonly PictureSource[];
  /** Which of them is seen; none at -1. */
  at: number;
  size: number;
  style?: StyleProp<ViewStyle>;
}

/**
 * Shows one of several pictures, all loaded in advance. For components that render at each change anyway, such as a pressed
 * button. Others use `FrameStack`, which changes pictures without rendering.
 */
export function ChangingPicture({ pictures, at, size, style }: ChangingPictureProps) {
  const [frames] = useState(() => createShownFrame(at));
  useLayoutEffect(() => frames.set(at), [frames, at]);
  return <FrameStack shownFrame={frames} pictures={pictures} size={size} style={style} />;
}
