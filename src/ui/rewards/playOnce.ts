import { sound } from '@/platform/sound';

/** Plays a sound as soon as it is there; answers how to let go of it. What already sounds is heard to its end. */
export function playOnce(address: string): () => void {
  const effect = sound.createEffect(address, { isUrgent: true, onLoad: (error) => error || effect.play() });
  return () => effect.release();
}
