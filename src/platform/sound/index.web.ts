import { createEffect } from './createEffect.web';
import { createMusic } from './createMusic.web';
import type { Sound } from './contract';

export type {
  Music,
  MusicOptions,
  Sound,
  SoundCategory,
  SoundEffect,
  SoundOptions,
  SoundSource,
} from './contract';

export const sound: Sound = {
  createEffect,
  createMusic,
  // A browser page has no silent switch and always mixes.
  setCategory() {},
};
