/** Residents who run races with whoever waits alone. The others sit in trade rooms. */
export const RACERS: readonly number[] = [101, 103, 108, 109, 102, 104, 114, 115];
