import { createValue } from '@/platform/createValue';
import { rememberScreen } from '@/session';

/** The screen on which the player has last bought something in the phone's store: only there they wait for it, and are told. */
export const buyingScreen = createValue(rememberScreen());
