export { EventRoulletButton } from './mascot/EventRoulletButton';
export { FloatingAdsButton } from './FloatingAdsButton';
export { useEventRoulette } from './useEventRoulette';
export { useEventWheel } from './useEventWheel';
export { RecommentRouletteModal, type RouletteOutcome } from './wheel/RecommentRouletteModal';
export { RouletteOverlay } from './wheel/RouletteOverlay';
