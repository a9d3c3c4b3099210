import { EVENT_CDN2_URL } from '@/api/config';
import { i18n } from '@/i18n';

/** The address of a picture or a sound of the fourth birthday party. */
export const rideFile = (name: string) => `${EVENT_CDN2_URL}/wendlemoor/fourth/${name}`;

/** The address of a picture with words on it, in the player's language. */
export const wordedArt = (name: string, kind: 'png' | 'gif' = 'png') =>
  rideFile(`${name}_${i18n.language}.${kind}`);
