import { EVENT_CDN2_URL } from '@/api/config';
import { i18n } from '@/i18n';

/** A picture or a sound of the party. */
export const rideFile = (name: string) => `${EVENT_CDN2_URL}/wendlemoor/fourth/${name}`;

/** For pictures that carry words. */
export const wordedArt = (name: string, kind: 'png' | 'gif' = 'png') =>
  rideFile(`${name}_${i18n.language}.${kind}`);
