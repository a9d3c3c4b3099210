import { SCREEN_HEIGHT } from '@/ui';
import { CARD, ofCardWidth } from '../letter/letterSize';
import { PANEL_HEIGHT } from '../prizes/prizeSize';

/** From the top: the prizes, the postcard, its button, and the mailbox in what is left. */
export const PRIZES_TOP = 0.145 * SCREEN_HEIGHT;
export const LETTER_TOP = PRIZES_TOP + PANEL_HEIGHT + 0.012 * SCREEN_HEIGHT;
export const SEND_BUTTON = { width: ofCardWidth(0.56), height: ofCardWidth(0.19) };

const BOTTOM = 0.015 * SCREEN_HEIGHT;
const REST = SCREEN_HEIGHT - LETTER_TOP - CARD.height - SEND_BUTTON.height - 0.05 * SCREEN_HEIGHT;
export const MAILBOX = { height: Math.min(0.26 * SCREEN_HEIGHT, REST), bottom: BOTTOM };
