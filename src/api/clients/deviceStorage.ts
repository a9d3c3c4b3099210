import { credentials } from '@/platform/credentials';
import { storage } from '@/platform/storage';

/** Each returns "" when nothing is stored. */
export const loadUidTokenFromStorage = async () => (await credentials.getItem('uidToken')) ?? '';
export const loadClientTokenFromStorage = async () => (await storage.getItem('clientToken')) ?? '';
export const loadRegionCodeFromStorage = async () => (await storage.getItem('regionCode')) ?? '';

export const saveClientTokenInStorage = (clientToken: string) => storage.setItem('clientToken', clientToken);
export const saveRegionCodeInStorage = (regionCode: string) => storage.setItem('regionCode', regionCode);
