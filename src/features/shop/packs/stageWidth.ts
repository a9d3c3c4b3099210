import { SCREEN_WIDTH } from '@/ui';

/** The width of the picture in a row of the shop. On the smallest phones it is narrower, so that the text is not cut off. */
export const PICTURE_COLUMN_WIDTH = Math.min(100, SCREEN_WIDTH - 250);
