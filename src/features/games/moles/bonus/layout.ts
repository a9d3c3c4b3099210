import { SCREEN_HEIGHT, SCREEN_WIDTH } from '@/ui';

export const TITLE = { width: 0.15 * SCREEN_HEIGHT * 1.762, height: 0.15 * SCREEN_HEIGHT } as const;
export const PUMPKIN_SIZE = Math.min(0.4 * SCREEN_HEIGHT, 0.9 * SCREEN_WIDTH);
export const CANDY_SIZE = { width: 0.07 * SCREEN_HEIGHT, height: 0.14 * SCREEN_HEIGHT } as const;
