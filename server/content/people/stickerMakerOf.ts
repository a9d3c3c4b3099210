import type { FidgetDesign, FidgetPose } from '../fidgets/FidgetDesign.ts';
import type { Sticker } from './StickerPack.ts';

/** Returns a function that makes a sticker of one character from the sticker's words and the character's look and pose. */
export const stickerMakerOf =
  (toy: string) =>
  (ko: string, en: string, look: Omit<FidgetDesign, 'toy'>, pose?: FidgetPose): Sticker => ({
    name: { ko, en },
    design: { toy, ...look },
    pose,
  });
