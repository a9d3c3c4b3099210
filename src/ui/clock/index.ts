export { Countdown } from './Countdown';
export { formatCountdown } from './formatCountdown';
export { useCountdown } from './useCountdown';
