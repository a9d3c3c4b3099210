import { createValue } from '@/platform/createValue';

/** True while an ad covers the app: music is silent meanwhile. */
export const adOnScreen = createValue(false);
