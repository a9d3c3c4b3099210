import { SCREEN_HEIGHT } from '@/ui';

/** The table of a tall phone has room for bigger toys. */
const scale = SCREEN_HEIGHT >= 780 ? 1.3 : 1;

/** Of a fidget on the table. */
export const tileSize = { width: 65 * scale, height: 90 * scale };

/** A bigger tile carries its name higher: the sign of a rare one stands above it. */
export const rarityPlace = { bottom: 9 + 22 * scale };
