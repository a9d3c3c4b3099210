import type { SoundEffect, SoundOptions, SoundSource } from './contract';
import { findAddress } from './findAddress.web';
import { afterFirstTap } from './firstTap.web';

let sharedContext: AudioContext | undefined;

function getContext() {
  if (!sharedContext) {
    const context = new AudioContext();
    sharedContext = context;
    afterFirstTap(() => void context.resume());
  }
  return sharedContext;
}

/** Decoded sounds by address, shared by every effect that plays them and dropped when nobody does. */
const decoded = new Map<string, { buffer: Promise<AudioBuffer>; users: number }>();

function decode(address: string) {
  const known = decoded.get(address);
  if (known) {
    known.users += 1;
    return known.buffer;
  }
  const buffer = fetch(address)
    .then((reply) => {
      if (!reply.ok) throw new Error(`sound answered ${reply.status}`);
      return reply.arrayBuffer();
    })
    .then((bytes) => getContext().decodeAudioData(bytes));
  decoded.set(address, { buffer, users: 1 });
  return buffer;
}

function letGo(address: string) {
  const known = decoded.get(address);
  if (known && --known.users === 0) decoded.delete(address);
}

interface Voice {
  node: AudioBufferSourceNode;
  startedAt: number;
  onEnd?: (finished: boolean) => void;
}

export function createEffect(source: SoundSource, options: SoundOptions = {}): SoundEffect {
  const { onLoad } = options;
  let loops = options.loops ?? 0;
  const address = findAddress(source);
  const gain = getContext().createGain();
  gain.gain.value = options.volume ?? 1;
  gain.connect(getContext().destination);

  const voices = new Set<Voice>();
  let paused: { offset: number; onEnd?: Voice['onEnd'] }[] = [];
  let buffer: AudioBuffer | undefined;
  let isReleased = false;

  decode(address).then(
    (loaded) => {
      if (isReleased) return;
      buffer = loaded;
      onLoad?.();
    },
    (error: Error) => {
      // The next effect may find the sound again.
      decoded.delete(address);
      if (!isReleased) onLoad?.(error);
    },
  );

  function start(offset: number, onEnd?: Voice['onEnd']) {
    if (!buffer) return;
    const context = getContext();
    const node = context.createBufferSource();
    const voice: Voice = { node, startedAt: context.currentTime - offset, onEnd };
    node.buffer = buffer;
    node.loop = loops !== 0;
    node.connect(gain);
    node.onended = () => end(voice, true);
    node.start(0, offset);
    voices.add(voice);
  }

  function end(voice: Voice, finished: boolean) {
    if (!voices.delete(voice)) return;
    voice.node.disconnect();
    if (isReleased && !voices.size) gain.disconnect();
    voice.onEnd?.(finished);
  }

  function silence() {
    const silenced = [...voices];
    voices.clear();
    silenced.forEach(({ node }) => {
      node.stop();
      node.disconnect();
    });
    return silenced;
  }

  return {
    get isLoaded() {
      return !!buffer && !isReleased;
    },
    play(onEnd) {
      // Sounds asked for before the first tap would all ring out together with it.
      if (!buffer || isReleased || getContext().state !== 'running') return;
      if (paused.length) {
        const resumed = paused;
        paused = [];
        resumed.forEach((voice) => start(voice.offset, voice.onEnd));
      } else if (loops === 0 || !voices.size) start(0, onEnd);
    },
    pause() {
      if (!buffer) return;
      const { duration } = buffer;
      const now = getContext().currentTime;
      paused.push(
        ...silence().map(({ startedAt, onEnd }) => ({ offset: (now - startedAt) % duration, onEnd })),
      );
    },
    stop() {
      const stopped = [...silence(), ...paused];
      paused = [];
      stopped.forEach(({ onEnd }) => onEnd?.(false));
    },
    setLoops(next) {
      loops = next;
      voices.forEach(({ node }) => (node.loop = next !== 0));
    },
    setVolume(volume) {
      gain.gain.value = volume;
    },
    release() {
      if (isReleased) return;
      isReleased = true;
      paused = [];
      if (loops !== 0) silence();
      if (!voices.size) gain.disconnect();
      letGo(address);
    },
  };
}
