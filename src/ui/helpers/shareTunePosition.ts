import type { SoundSource } from '@/platform/sound';

interface Tune {
  /** Seconds from its beginning. */
  position: number;
  screens: number;
}

const tunes = new Map<SoundSource, Tune>();

/**
 * Returns a record in which the caller notes where a piece of music stopped. All screens that play it share this record, until
 * the last of them calls `release`: a party's next page goes on with the music instead of starting it anew.
 */
export function shareTunePosition(source: SoundSource) {
  const tune = tunes.get(source) ?? { position: 0, screens: 0 };
  tune.screens += 1;
  tunes.set(source, tune);
  const release = () => {
    tune.screens -= 1;
    if (tune.screens === 0) tunes.delete(source);
  };
  return { tune, release };
}
