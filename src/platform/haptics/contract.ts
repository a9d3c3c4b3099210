export type HapticPattern = 'impactLight' | 'impactMedium' | 'impactHeavy' | 'effectTick';

export interface Haptics {
  /** Does nothing on a device that cannot vibrate. */
  trigger(pattern: HapticPattern): void;
}
