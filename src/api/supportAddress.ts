import { CS_EMAIL_GLOBAL, CS_EMAIL_KR } from './config';

/** Customer service of the player's edition. */
export const supportAddress = (regionCode: string) => (regionCode === 'KR' ? CS_EMAIL_KR : CS_EMAIL_GLOBAL);
