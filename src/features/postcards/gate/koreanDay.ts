import { getKST } from '@/i18n/time';

/** Its postcard is sent once. */
export const koreanDay = () => new Date(getKST()).toDateString();
