import { IMAGE_CDN_URL } from '@/api/config';

const keyOf = (id: number) => ({ id, imagePath: `${IMAGE_CDN_URL}/fidgets/${id}.png` });

/** Opens the compact, and buys new faces. */
export const MAGIC_KEY = keyOf(6006);
/** What is left of a magic key that has won nothing. Ten of them shine again. */
export const DULL_KEY = keyOf(6007);
