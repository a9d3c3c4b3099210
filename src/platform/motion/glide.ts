import { bend, toHandles, toStyle, type MotionEasing } from './curves';

interface Gliding {
  duration: number;
  delay?: number;
  easing?: MotionEasing;
  fill?: 'backwards' | 'both';
}

/** How many times its own length a motion could last. */
const HELD = 20;
const STEPS = 12;

/** The curve in the first of `HELD` parts of the time, and rest in all others. */
function holdCurve(easing: MotionEasing) {
  const [x1, y1, x2, y2] = toHandles(easing);
  const points = Array.from({ length: STEPS + 1 }, (_, step) => {
    const at = step / STEPS;
    return `${bend(y1, y2, at).toFixed(4)} ${((100 * bend(x1, x2, at)) / HELD).toFixed(4)}%`;
  });
  return `linear(${points.join()}, 1)`;
}

const knowsCurves =
  typeof CSS !== 'undefined' && CSS.supports?.('transition-timing-function', 'linear(0, 1)');

/**
 * One motion, played once. Chromium draws some three frames by script before a motion ends by itself, which is a good part
 * of the work of opening a screen: so it rests where it has arrived, until a timer ends it.
 */
export function glide(
  element: Element,
  frames: Keyframe[],
  { duration, delay = 0, easing = 'linear', fill = 'backwards' }: Gliding,
): Animation | undefined {
  if (!knowsCurves) return element.animate?.(frames, { duration, delay, easing: toStyle(easing), fill });
  const motion = element.animate(frames, {
    duration: duration * HELD,
    delay,
    easing: holdCurve(easing),
    fill,
  });
  const end = () => {
    // Who turns back meanwhile is on the way to the start.
    if (motion.playState === 'running' && motion.playbackRate > 0) motion.finish();
  };
  // It begins with the first frame, which may take long. One that is cancelled before never does.
  motion.ready.then(
    () => setTimeout(end, delay + duration),
    () => undefined,
  );
  return motion;
}
