import { useRef } from 'react';
import { View } from 'react-native';
import { elementOf } from '../elementOf';
import type { MotionViewComponent } from './contract';
import { toStyle } from './curves';
import { moveEndlessly } from './endlessMotions';
import { glide } from './glide';
import { fillFrames, type FullFrame } from './motionFrames';
import { useMotion } from './useMotion';

export type { MotionFrame } from './contract';
export { toHandles, type MotionEasing } from './curves';
export { isMotionReduced } from './isMotionReduced';

const isAtRest = ({ x, y, scale, scaleX, scaleY, rotation, opacity }: FullFrame) =>
  !x && !y && !rotation && scale * scaleX === 1 && scale * scaleY === 1 && opacity === 1;

/** Leaves out what does not change, such as the opacity of a view that only moves: the view's own style sets it. */
function toKeyframes(frames: readonly FullFrame[]): Keyframe[] {
  const moves = (name: keyof FullFrame, rest: number) => frames.some((frame) => frame[name] !== rest);
  const isMoved = moves('x', 0) || moves('y', 0);
  const isScaled = moves('scale', 1) || moves('scaleX', 1) || moves('scaleY', 1);
  const isTurned = moves('rotation', 0);
  const isFaded = moves('opacity', 1);
  return frames.map(({ at, x, y, scale, scaleX, scaleY, rotation, opacity }) => ({
    offset: at,
    ...(isMoved && { translate: `${x}px ${y}px` }),
    ...(isScaled && { scale: `${scale * scaleX} ${scale * scaleY}` }),
    ...(isTurned && { rotate: `${rotation}deg` }),
    ...(isFaded && { opacity }),
  }));
}

export const MotionView: MotionViewComponent = ({
  frames,
  duration,
  delay,
  easing = 'ease',
  times = 1,
  alternate,
  play,
  onEnd,
  ...rest
}) => {
  const view = useRef<View>(null);
  useMotion({ frames, duration, delay, times, alternate, play, onEnd }, () => {
    const element = elementOf(view);
    const full = fillFrames(frames, times);
    // Without anything to move the browser would still draw frames until the end.
    if (full.every(isAtRest)) return;
    const last = full.at(-1);
    // 'both' keeps the last frame after the end: not needed if the view looks the same without the animation.
    const fill = last && isAtRest(last) ? 'backwards' : 'both';
    const keyframes = toKeyframes(full);
    const timing: KeyframeAnimationOptions = {
      duration,
      delay,
      direction: alternate ? 'alternate' : 'normal',
      easing: toStyle(easing),
      fill,
    };
    if (times === Infinity) return moveEndlessly(element, keyframes, timing);
    // `glide` avoids the slow last frames that Chromium gives a motion.
    const animation =
      times === 1
        ? glide(element, keyframes, { duration, delay, easing, fill })
        : element.animate?.(keyframes, { ...timing, iterations: times });
    return () => animation?.cancel();
  });
  return <View {...rest} ref={view} />;
};
