/** Whatever is to move anew does so on a common beat: a browser then puts the water together twice a second, not each time. */
export const BEAT_MS = 500;

/** The milliseconds until the first beat after `pause`. */
export const untilBeat = (pause = 0) => pause + BEAT_MS - ((Date.now() + pause) % BEAT_MS);
