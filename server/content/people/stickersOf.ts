import type { FidgetDesign, FidgetPose } from '../fidgets/FidgetDesign.ts';
import type { Sticker } from './StickerPack.ts';

/** For packs with one character: writes a sticker down as what it says, how the character looks, and what it does. */
export const stickersOf =
  (toy: string) =>
  (ko: string, en: string, look: Omit<FidgetDesign, 'toy'>, pose?: FidgetPose): Sticker => ({
    name: { ko, en },
    design: { toy, ...look },
    pose,
  });
