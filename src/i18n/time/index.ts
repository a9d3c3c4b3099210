export { dayjs, type TimeInput } from './dayjs';
export { eventNow, getKST, isSpecialTimeKR, isSpecialTimeUS, koreanDay } from './eventClock';
export { ageOf, shiftToLocalTime, timeOffSet } from './koreanTime';
export { monthNames, timeDifferenceFromToday, timeStampToDateTime, timeStampToDay } from './timeTexts';
export {
  COERCE_EXPIRED_ISO_AS_KST,
  ENABLE_VIRTUAL_TIME,
  getFixedKstTarget,
  getVirtualOffsetMs,
  setVirtualNow,
} from './virtualClock';
