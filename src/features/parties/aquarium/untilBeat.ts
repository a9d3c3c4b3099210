/** The aquarium's animations start only at common moments, every 500 ms: browsers redraw the whole screen at each start. */
export const BEAT_MS = 500;

/** The milliseconds until the first beat after `pause`. */
export const untilBeat = (pause = 0) => pause + BEAT_MS - ((Date.now() + pause) % BEAT_MS);
