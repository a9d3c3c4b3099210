// `fetchOtherFonts` loads the fonts that the home screen does not need, in browsers only.
export { fetchOtherFonts, useFonts } from './useFonts';
export { isMotionReduced, MotionView, type MotionFrame } from '@/platform/motion';
export * from './helpers';
export * from './theme';
export * from './widgets';
