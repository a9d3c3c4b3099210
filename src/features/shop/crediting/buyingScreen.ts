import { createValue } from '@/platform/createValue';
import { rememberScreen } from '@/session';

/** The screen on which the player has last bought something in the phone's store. They wait for it only there. */
export const buyingScreen = createValue(rememberScreen());
