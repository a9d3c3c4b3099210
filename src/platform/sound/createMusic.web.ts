import type { Music, MusicOptions, SoundSource } from './contract';
import { findAddress } from './findAddress.web';
import { afterFirstTap } from './afterFirstTap.web';

export function createMusic(source: SoundSource, options: MusicOptions = {}): Music {
  const { loops = -1, volume = 1, onEnd } = options;
  const audio = new Audio(findAddress(source));
  audio.loop = loops !== 0;
  audio.volume = volume;
  let cancelPlay: (() => void) | undefined;
  let isPlaying = false;
  let { onLoad } = options;

  const handleLoad = (error?: Error) => {
    onLoad?.(error);
    onLoad = undefined;
  };
  audio.addEventListener('canplay', () => handleLoad());
  audio.addEventListener('error', () => handleLoad(new Error(audio.error?.message || 'music did not load')));
  audio.addEventListener('ended', () => {
    isPlaying = false;
    onEnd?.();
  });

  const pause = () => {
    isPlaying = false;
    cancelPlay?.();
    audio.pause();
  };
  return {
    get isLoaded() {
      return audio.readyState >= HTMLMediaElement.HAVE_FUTURE_DATA;
    },
    get isPlaying() {
      return isPlaying;
    },
    play() {
      isPlaying = true;
      cancelPlay?.();
      // A refusal (paused again at once, file gone) leaves the game silent and running.
      cancelPlay = afterFirstTap(() => void audio.play().catch(() => undefined));
    },
    pause,
    getPosition: () => audio.currentTime,
    seekTo(seconds) {
      audio.currentTime = seconds;
    },
    setLoops(next) {
      audio.loop = next !== 0;
    },
    setVolume(next) {
      audio.volume = next;
    },
    release() {
      pause();
      onLoad = undefined;
      // Frees the file: a paused element may keep loading.
      audio.removeAttribute('src');
      audio.load();
    },
  };
}
