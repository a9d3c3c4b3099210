import { centred, SCREEN_HEIGHT, SCREEN_WIDTH } from '@/ui';

const H = SCREEN_HEIGHT;
const isWide = SCREEN_WIDTH > 700;

/** A box in the middle between the sides of the screen. Some are wider than the screen. */
const box = (width: number, height: number, top: number) => centred({ width, height, top });

const TRAIN_HEIGHT = 0.62 * H;
const TRAIN_WIDTH = TRAIN_HEIGHT * 1.2345679012345678;
const DESK_HEIGHT = (isWide ? 0.45 : 0.4) * H;
const DESK_WIDTH = DESK_HEIGHT * 1.66270783847981;

/** In the upper part of the screen: the train, with a window in its middle. */
export const TRAIN = box(TRAIN_WIDTH, TRAIN_HEIGHT, 0);
export const WINDOW = box(0.244 * H, 0.244 * H, 0.175 * H);
export const GLOW = box(0.4 * H, 0.3 * H, 0.1 * H);
export const PUNCHED_TICKET = box(0.3 * H, 0.15 * H, 0.2 * H);
/** The hint to insert a ticket, or that the player has none. */
export const GUIDE = box(0.6 * TRAIN_WIDTH, 0.6 * TRAIN_HEIGHT, 0.1 * H);
export const CLOCK = box(0.05 * H, 0.05 * H, 0.076 * H);

const DESK_TOP = H - DESK_HEIGHT;
/** In the lower part: the desk, where the ticket goes in and the levers are pulled. */
export const DESK = box(DESK_WIDTH, DESK_HEIGHT, DESK_TOP);
export const SLOT = box(0.21045 * H, 0.244 * H, DESK_TOP + 0.048 * H);
export const TICKET = { top: DESK_TOP + 0.25 * H, left: SCREEN_WIDTH / 2 - 0.06 * H };
export const SPARKS = box(0.25 * H, 0.25 * H, DESK_TOP + 0.02 * H);
export const LEVER_HEIGHT = (isWide ? 0.55 : 0.45) * H;
export const LEVER_GAP = 0.025 * H;
export const LEVERS = { position: 'absolute', left: 0, right: 0, bottom: 0.03 * H } as const;
