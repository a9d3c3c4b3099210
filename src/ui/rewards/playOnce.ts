import { sound } from '@/platform/sound';

/** Plays a sound as soon as it has loaded. The returned function frees it, but lets it play to its end. */
export function playOnce(address: string): () => void {
  const effect = sound.createEffect(address, { isUrgent: true, onLoad: (error) => error || effect.play() });
  return () => effect.release();
}
