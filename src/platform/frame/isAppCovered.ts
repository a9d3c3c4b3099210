import { createValue } from '../createValue';

/**
 * True while an ad or another foreign screen lies over the app. On iPhones, the app's overlays are hidden then: they would
 * cover the ad.
 */
export const isAppCovered = createValue(false);
