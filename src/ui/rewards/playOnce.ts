import { sound } from '@/platform/sound';

/** Plays a sound as soon as it has loaded. The returned function frees it, after it has played to its end if it is playing. */
export function playOnce(address: string): () => void {
  const effect = sound.createEffect(address, { isUrgent: true, onLoad: (error) => error || effect.play() });
  return () => effect.release();
}
