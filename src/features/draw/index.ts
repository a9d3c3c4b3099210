export { getKST, isSpecialTimeKR, isSpecialTimeUS } from './eventClock';
