import { EVENT_CDN2_URL, EVENT_CDN_URL } from '@/api/config';
import { i18n } from '@/i18n';

const folder = `${EVENT_CDN_URL}/wendlemoor/newSemester2025`;

export const hubArt = (name: string) => `${folder}/home/${name}.png`;
export const boardArt = (name: string) => `${folder}/kuji/${name}.png`;
export const soundUrl = (name: string) => `${folder}/kuji/${name}.mp3`;

/** For pictures that carry words. */
export const wordedArt = (name: string) =>
  `${EVENT_CDN2_URL}/wendlemoor/newSemester2025US/${name}_${i18n.language}.png`;
