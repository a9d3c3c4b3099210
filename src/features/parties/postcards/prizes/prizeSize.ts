import { SCREEN_HEIGHT, SCREEN_WIDTH } from '@/ui';

/** The panel of four prizes is as wide as the phone allows; on a tablet, the screen's height limits it. */
const PANEL_WIDTH = Math.min(0.87 * SCREEN_WIDTH, 0.5 * SCREEN_HEIGHT);

/** A share of the panel's width, in points. */
export const ofPanelWidth = (share: number) => share * PANEL_WIDTH;

export const PANEL_HEIGHT = ofPanelWidth(0.36);
