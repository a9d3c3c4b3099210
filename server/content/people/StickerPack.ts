import type { FidgetDesign, FidgetPose } from '../fidgets/FidgetDesign.ts';
import type { Words } from '../Words.ts';

export interface StickerPack {
  id: number;
  name: Words;
  about: Words;
  /** The uid of its creator. */
  creator: number;
  /** In cubes; everybody has the packs that cost nothing. */
  price: number;
  /** Shown struck out. */
  formerPrice?: number;
  isNew?: boolean;
  /** Light, main and edge colour of the words beside each character. Without them the stickers are wordless. */
  lettering?: readonly [light: string, main: string, edge: string];
  /** Add new stickers at the end: their ids come from their order, and apps remember recently used stickers by id. */
  stickers: readonly Sticker[];
}

export interface Sticker {
  /** What it says. Painted on the sticker if its pack has `lettering`: three lines at most. */
  name: Words;
  design: FidgetDesign;
  pose?: FidgetPose;
}
