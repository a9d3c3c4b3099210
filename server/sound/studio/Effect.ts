import type { Waveform } from './tone.ts';

/** A short sound. */
export interface Effect {
  seconds: number;
  voice: Waveform;
  /** The volume: 1, as for most sounds, if it is left out. */
  loudness?: number;
}
