import { IMAGE_CDN_URL } from '@/api/config';
import { TICKET_IDS } from '@/api/items/records';

const keyOf = (id: number) => ({ id, imagePath: `${IMAGE_CDN_URL}/fidgets/${id}.png` });

/** Players pay with it for a draw from the party's magic pocket mirror, and for new profile pictures. */
export const MAGIC_KEY = keyOf(TICKET_IDS.magicKey);
/** What is left of a magic key that has won nothing. Ten dull keys are exchanged for one magic key, sometimes for ten. */
export const DULL_KEY = keyOf(TICKET_IDS.dullKey);
