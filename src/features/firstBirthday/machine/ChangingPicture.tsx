import { useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { createFrames, FrameStack } from '@/ui/frames';

interface ChangingPictureProps {
  pictures: readonly string[];
  /** Which of them is seen. */
  at: number;
  size: number;
  style?: StyleProp<ViewStyle>;
}

/** A part of the machine with several looks. All are loaded from the start on: none is missing when its moment comes. */
export function ChangingPicture({ pictures, at, size, style }: ChangingPictureProps) {
  const [frames] = useState(() => createFrames(at));
  useEffect(() => frames.set(at), [frames, at]);
  return <FrameStack frames={frames} pictures={pictures} size={size} style={style} />;
}
