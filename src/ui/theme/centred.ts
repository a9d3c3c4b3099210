import { SCREEN_WIDTH } from './metrics';

/** A place in the middle between the screen's sides. */
export const centred = <const Place extends { width: number }>(place: Place) =>
  ({ position: 'absolute', left: (SCREEN_WIDTH - place.width) / 2, ...place }) as const;
