export { EventRoulletButton } from './mascot/EventRoulletButton';
export { FloatingWheelButton } from './FloatingWheelButton';
export { useEventRoulette, useRoulette } from './useEventRoulette';
export { useEventWheel } from './useEventWheel';
export { useWheel } from './useWheel';
export type { RouletteOutcome } from './wheel/useRouletteSpin';
export { RouletteOverlay } from './wheel/RouletteOverlay';
