import { isKoreanEdition } from '@/platform/locale/contract';
import { CS_EMAIL_GLOBAL, CS_EMAIL_KR } from './config';

/** Customer service of the player's edition. */
export const supportAddress = (regionCode: string) =>
  isKoreanEdition(regionCode) ? CS_EMAIL_KR : CS_EMAIL_GLOBAL;
