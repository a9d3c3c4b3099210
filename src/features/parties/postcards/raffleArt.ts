import { EVENT_CDN2_URL } from '@/api/config';
import { i18n } from '@/i18n';

export const raffleArt = (name: string) => `${EVENT_CDN2_URL}/wendlemoor/fourth/${name}.png`;

/** The colour behind lists: without it, their white words could hardly be read in front of the pale moon. */
export const DUSK = 'rgba(23, 15, 74, 0.55)';

/** A picture with words in it, in the player's language. */
export const wordedArt = (name: string) => raffleArt(`${name}_${i18n.language}`);
