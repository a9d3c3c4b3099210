export { Countdown } from './Countdown';
export { formatCountdown } from './formatCountdown';
export { useCountdown, type Moment } from './useCountdown';
