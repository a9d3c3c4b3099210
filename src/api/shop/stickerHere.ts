import { isKoreanEdition } from '@/platform/locale/contract';
import { IMAGE_CDN_URL } from '@/platform/settings';

/**
 * The picture of a sticker that somebody has sent, as this player gets it: the sender may reach the back end by another
 * address, and their edition draws other words on it.
 */
export function stickerHere(sent: string, regionCode: string): string {
  const [, sticker, words = '', end = ''] = /(\/stickers\/\d+\/\d+)(_ko|_en)?(\.png)$/.exec(sent) ?? [];
  if (!sticker) return sent;
  return IMAGE_CDN_URL + sticker + (words && (isKoreanEdition(regionCode) ? '_ko' : '_en')) + end;
}
