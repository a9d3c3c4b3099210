export { keyPoints } from './keyPoints';
export type { MotionEasing } from '@/platform/motion';
export { SlideIn } from './SlideIn';
export { Ticker } from './Ticker';
