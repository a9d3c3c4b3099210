import type { SoundSource } from './contract';

/** What plays decoded sounds: the browser's own audio, or the phone library that is made after it. */
export interface SoundEngine {
  getContext(): AudioContext;
  decode(source: SoundSource): Promise<AudioBuffer>;
  setOnEnded(node: AudioBufferSourceNode, handler: () => void): void;
}
