import { CS_EMAIL_GLOBAL, CS_EMAIL_KR } from '@/api/config';

export const supportAddress = (regionCode: string) => (regionCode === 'KR' ? CS_EMAIL_KR : CS_EMAIL_GLOBAL);
