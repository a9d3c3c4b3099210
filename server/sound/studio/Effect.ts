import type { Voice } from './tone.ts';

/** A short sound. */
export interface Effect {
  seconds: number;
  voice: Voice;
  /** Of its highest peak, 1 for as loud as the others. */
  loudness?: number;
}
