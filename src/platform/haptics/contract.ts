export type HapticPattern = 'impactLight' | 'impactMedium' | 'impactHeavy' | 'effectTick';

export interface Haptics {
  /** Silent where the device cannot buzz. */
  trigger(pattern: HapticPattern): void;
}
