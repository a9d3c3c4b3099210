import { useEffect, useState } from 'react';
import { createBgMusic, type BgMusicOptions } from './createBgMusic';
import { useAppState } from './useAppState';

interface UseBgMusicOptions extends BgMusicOptions {
  /** Screens say whether the file is packaged or fetched; the file itself tells. */
  type?: 'local' | 'url';
  releaseOnUnmount?: boolean;
}

/** Endless music for as long as a screen is open. */
export function useBgMusic({ releaseOnUnmount = true, ...options }: UseBgMusicOptions) {
  const [music] = useState(() => createBgMusic(options));
  const appState = useAppState();
  useEffect(() => {
    void music.open();
    return () => music.close({ isKept: !releaseOnUnmount });
  }, [music, releaseOnUnmount]);
  useEffect(() => {
    if (appState === 'active') music.returnToApp();
    else music.leaveApp();
  }, [music, appState]);
  const { playBgm, pauseBgm, releaseBgm } = music;
  return { playBgm, pauseBgm, releaseBgm };
}
