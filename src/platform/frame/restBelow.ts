/**
 * What moves without end below an overlay rests while it is open: on slow devices it took a third of the frames.
 * Answers how to let it move on.
 */
export function restBelow(overlay: HTMLElement): () => void {
  const resting = (document.getAnimations?.() ?? []).filter(
    ({ effect, playState }) =>
      playState === 'running' &&
      effect?.getTiming().iterations === Infinity &&
      !overlay.contains((effect as KeyframeEffect).target),
  );
  for (const animation of resting) animation.pause();
  return () => {
    // One whose view has gone meanwhile is idle.
    for (const animation of resting) if (animation.playState === 'paused') animation.play();
  };
}
