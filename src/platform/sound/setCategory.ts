import { setAudioModeAsync } from 'expo-audio';
import type { Sound } from './contract';

export const setCategory: Sound['setCategory'] = (category, mixWithOthers = false) => {
  setAudioModeAsync({
    playsInSilentMode: category === 'Playback',
    interruptionMode: mixWithOthers ? 'mixWithOthers' : 'doNotMix',
    allowsRecording: false,
    shouldPlayInBackground: false,
    shouldRouteThroughEarpiece: false,
  }).catch(() => undefined);
};
