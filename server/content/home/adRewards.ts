/** The bonus ad: its reward, and the wait until the next one can be watched. */
export const bonusAd = { pop: 30, waitMilliseconds: 10 * 60_000 };

/** The ad of the cube shop, once every Korean day. */
export const cubeAd = { cube: 1 };
