/** Residents who join players waiting alone for a race or a quiz. All other residents sit in trade rooms. */
export const RACERS: readonly number[] = [101, 103, 108, 109, 102, 104, 114, 115];
export const QUIZZERS: readonly number[] = [202, 203, 204, 205, 206, 207, 302, 303, 304, 305, 306, 307];
