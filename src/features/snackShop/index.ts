export { askDayPlays, openNextPlay, withOneMore, type DayPlays } from './prize/dayPlays';
export { useDayPrize } from './prize/useDayPrize';
export { SpecialRewardModal } from './special/SpecialRewardModal';
