import { preloadPictures } from '@/ui';
import { rideFile } from '../rideArt';

/** The left and the right lever. */
export const leverLooks = (['RideLeftLever', 'RideRightLever'] as const).map((label, at) => ({
  label,
  ball: rideFile(`lever_${at + 1}ball.png`),
  shaft: rideFile(`lever_${at + 1}shaft.png`),
  board: rideFile(`Lever_Board_${at + 1}_color.png`),
}));

export type LeverLook = (typeof leverLooks)[number];

/** Loads the pictures in advance: the player's time to pull the levers begins as soon as they appear. */
export function preloadLevers(height: number) {
  for (const { ball, shaft, board } of leverLooks) {
    void preloadPictures([board], height);
    void preloadPictures([ball], 0.27 * height);
    void preloadPictures([shaft], 0.12 * height);
  }
}
