export { keyPoints } from './keyPoints';
export { SlideIn } from './SlideIn';
export { Ticker } from './Ticker';
