import { EVENT_CDN_URL } from '@/api/config';
import { i18n } from '@/i18n';

const folder = `${EVENT_CDN_URL}/wendlemoor/thirdAnniversary`;

/** The address of a picture or sound of this party. */
export const keyArt = (path: string) => `${folder}/${path}`;

/** The address of a picture with words in it, in the player's language. */
export const wordedArt = (name: string) => keyArt(`${name}_${i18n.language}.png`);

export const CLOSE = keyArt('magical/close.png');
