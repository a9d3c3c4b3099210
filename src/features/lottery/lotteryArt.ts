import { ASSET_CDN_URL } from '@/api/config';
import { i18n } from '@/i18n';

const folder = `${ASSET_CDN_URL}/contest/summer2025`;

export const lotteryArt = (name: string) => `${folder}/${name}.png`;

/** For pictures that carry words. */
export const wordedArt = (name: string) => lotteryArt(`${name}_${i18n.language}`);
