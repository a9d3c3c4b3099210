/** Kept here: a browser that is asked for an element's motions styles the whole page first. */
const playing = new Map<Animation, Element>();

/** Plays until it is stopped, which the answer does. */
export function playEndlessly(element: Element, frames: Keyframe[], timing: KeyframeEffectOptions) {
  const motion = element.animate?.(frames, { ...timing, iterations: Infinity });
  if (!motion) return undefined;
  playing.set(motion, element);
  return () => {
    playing.delete(motion);
    motion.cancel();
  };
}

/** For a screen that another one comes over: each of its motions would be styled anew in every frame of that. */
export function restEndlessMotions(screen: Element) {
  const resting = [...playing].flatMap(([motion, element]) => (screen.contains(element) ? [motion] : []));
  for (const motion of resting) motion.pause();
  return () => {
    for (const motion of resting) if (playing.has(motion)) motion.play();
  };
}
