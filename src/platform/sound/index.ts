import type { Sound } from './contract';
import { createEffect } from './createEffect';
import { createMusic } from './createMusic';
import { setCategory } from './setCategory';

export type { Music, MusicOptions, Sound, SoundEffect, SoundSource } from './contract';

export const sound: Sound = { createEffect, createMusic, setCategory };
