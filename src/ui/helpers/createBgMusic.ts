import { Platform } from 'react-native';
import { sound, type Music, type SoundSource } from '@/platform/sound';
import { storage } from '@/platform/storage';
import { holdTune } from './holdTune';

export interface BgMusicOptions {
  /** The screen's own place for the music: nothing while it is paused or freed. */
  bgmRef: { current: Music | null };
  fileName: SoundSource;
  /** Milliseconds between the end of the first load and the start. */
  delay?: number;
  defaultPlay?: boolean;
  /** Every play starts from the beginning. */
  restartOnPlay?: boolean;
  /** It plays to its end and no more. */
  isOnce?: boolean;
}

const isWanted = async () => ((await storage.getItem('bgmSetting')) ?? 'on') === 'on';
const setMusicCategory = () => sound.setCategory(Platform.OS === 'ios' ? 'Ambient' : 'Playback');

/** One piece, endless unless told otherwise, for one screen: silent while the app is away, and on again where it stopped. */
export function createBgMusic({
  bgmRef: slot,
  fileName,
  delay = 0,
  defaultPlay = true,
  restartOnPlay = false,
  isOnce = false,
}: BgMusicOptions) {
  let held: ReturnType<typeof holdTune> | undefined;
  let firstPlay: ReturnType<typeof setTimeout> | undefined;
  let isAway = false;
  /** Only what sounded when the app was left sounds again on return: a screen above may have paused it. */
  let isResumedOnReturn = false;
  let isClosed = false;
  /** Paused since it was last asked for: perhaps before the setting was read. */
  let isPaused = false;
  let isLoading = false;
  /** Music that still loads cannot play yet. */
  let isAskedFor = false;

  const free = () => {
    clearTimeout(firstPlay);
    firstPlay = undefined;
    isLoading = isAskedFor = false;
    slot.current?.release();
    slot.current = null;
  };

  function create(onLoaded: (music: Music) => void) {
    const music = sound.createMusic(fileName, {
      loops: isOnce ? 0 : -1,
      onLoad(error) {
        if (error) console.error('BGM 초기화 오류:', error);
        if (slot.current !== music) return;
        isLoading = false;
        if (error) return;
        onLoaded(music);
        if (!isAskedFor) return;
        isAskedFor = false;
        clearTimeout(firstPlay);
        begin();
      },
    });
    slot.current = music;
    isLoading = true;
  }

  function begin() {
    if (isAway) isResumedOnReturn = true;
    else void playBgm();
  }

  async function playBgm() {
    isPaused = false;
    if (isLoading) {
      isAskedFor = true;
      return;
    }
    if (slot.current) return start(slot.current);
    if (!(await isWanted()) || slot.current || isClosed || isPaused) return;
    create((music) => {
      setMusicCategory();
      if (isAway) isResumedOnReturn = true;
      else start(music);
    });
  }

  function start(music: Music) {
    const position = held?.tune.position;
    if (restartOnPlay) music.seekTo(0);
    else if (position && !music.isPlaying) music.seekTo(position);
    music.play();
  }

  /** Frees the file but remembers the place in it. */
  function park() {
    if (!slot.current) return;
    // Still loading, it has no place of its own yet.
    if (held) held.tune.position = slot.current.getPosition() || held.tune.position;
    free();
  }

  return {
    playBgm,
    pauseBgm: () => {
      isPaused = true;
      isResumedOnReturn = false;
      park();
    },
    releaseBgm: () => {
      isPaused = true;
      isResumedOnReturn = false;
      free();
    },
    async open() {
      isClosed = false;
      held ??= holdTune(fileName);
      const isOn = await isWanted();
      if (isClosed) return;
      free();
      if (!isOn) return;
      create(() => {
        setMusicCategory();
        if (defaultPlay && !isPaused) firstPlay = setTimeout(begin, delay);
      });
    },
    leaveApp() {
      if (isAway) return;
      isAway = true;
      isResumedOnReturn = !!slot.current?.isPlaying;
      if (isResumedOnReturn) park();
    },
    returnToApp() {
      isAway = false;
      if (isResumedOnReturn) void playBgm();
      isResumedOnReturn = false;
    },
    /** Music that is to outlive its screen belongs to the owner of the slot from now on. */
    close({ isKept }: { isKept: boolean }) {
      isClosed = true;
      clearTimeout(firstPlay);
      if (!isKept) park();
      held?.letGo();
      held = undefined;
    },
  };
}
