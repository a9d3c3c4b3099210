import type { FidgetDesign, FidgetPose } from '../fidgets/FidgetDesign.ts';
import type { Sticker } from './StickerPack.ts';

/** Returns a function that makes the stickers of one character, from their words, its look and its pose. */
export const stickersOf =
  (toy: string) =>
  (ko: string, en: string, look: Omit<FidgetDesign, 'toy'>, pose?: FidgetPose): Sticker => ({
    name: { ko, en },
    design: { toy, ...look },
    pose,
  });
