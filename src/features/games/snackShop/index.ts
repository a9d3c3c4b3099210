export { CustomerCount } from './play/CustomerCount';
export { askDayPlays, openNextPlay, withFinishedPlay, type DayPlays } from './prize/dayPlays';
export { preloadPrize } from './prize/preloadPrize';
export { useDayPrize } from './prize/useDayPrize';
export { GuestTitle } from './special/GuestTitle';
export { SpecialRewardModal } from './special/SpecialRewardModal';
