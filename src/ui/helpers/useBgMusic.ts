import { useEffect, useState } from 'react';
import { useValue } from '@/platform/useValue';
import { adOnScreen } from '@/session';
import { createBgMusic, type BgMusicOptions } from './createBgMusic';
import { useAppState } from './useAppState';

interface UseBgMusicOptions extends BgMusicOptions {
  /** If false, the music plays on after the screen has closed: then the code that made `bgmRef` has to release it. */
  releaseOnUnmount?: boolean;
}

/** Music for as long as a screen is open; silent while the app is away or an ad covers it. */
export function useBgMusic({ releaseOnUnmount = true, ...options }: UseBgMusicOptions) {
  const [music] = useState(() => createBgMusic(options));
  const isInBackground = useAppState() !== 'active';
  const isCovered = useValue(adOnScreen);
  const isSilent = isInBackground || isCovered;
  useEffect(() => {
    void music.open();
    return () => music.close({ keepsPlaying: !releaseOnUnmount });
  }, [music, releaseOnUnmount]);
  useEffect(() => {
    if (isSilent) music.suspend();
    else music.resume();
  }, [music, isSilent]);
  const { playBgm, pauseBgm, releaseBgm } = music;
  return { playBgm, pauseBgm, releaseBgm };
}
