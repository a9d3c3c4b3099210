/** For a `Pressable` that answers a touch in the same moment: a browser would wait to see whether it is a scroll. */
export const atOnce = { delayPressIn: 0 } as object;
