import { createValue } from '../createValue';

/** True while an ad or another foreign screen lies over the app. On iPhones, overlays are hidden then: they would cover it. */
export const isAppCovered = createValue(false);
