export const RATE = 44_100;

/**
 * A sound: its amplitude at a moment, in seconds since its start. Call it once for each sample, in order: `sing` and
 * `noiseGlide` go on from the sample before.
 */
export type Waveform = (time: number) => number;

const TURN = 2 * Math.PI;

/** A tone that glides from one pitch to another within `seconds`, and then stays there. */
export function glide(
  from: number,
  to: number,
  seconds: number,
  shape: 'sine' | 'triangle' = 'sine',
): Waveform {
  return (time) => {
    const share = Math.min(time / seconds, 1);
    const phase =
      from * time +
      ((to - from) * share * Math.min(time, seconds)) / 2 +
      (share === 1 ? (to - from) * (time - seconds) : 0);
    if (shape === 'sine') return Math.sin(TURN * phase);
    return 1 - 4 * Math.abs((phase % 1) - 0.5);
  };
}

/** A tone whose pitch follows `pitchAt`. `overtones`: how loud each of them is, the ground tone first. */
export function sing(pitchAt: (time: number) => number, overtones: readonly number[] = [1]): Waveform {
  let phase = 0;
  return (time) => {
    phase += pitchAt(time) / RATE;
    return overtones.reduce((sum, volume, at) => sum + volume * Math.sin(TURN * phase * (at + 1)), 0);
  };
}

/** Soft noise around a pitch that moves: the wet part of a squeeze, the air of a swoosh. */
export function noiseGlide(from: number, to: number, seconds: number, width = 0.3, seed = 1): Waveform {
  let state = seed * 9301 + 49_297;
  let low = 0;
  let band = 0;
  return (time) => {
    state = (state * 1_103_515_245 + 12_345) % 2_147_483_648;
    const noise = state / 1_073_741_824 - 1;
    const pitch = from + (to - from) * Math.min(time / seconds, 1);
    const speed = 2 * Math.sin((Math.PI * pitch) / RATE);
    low += speed * band;
    band += speed * (noise - low - width * band);
    return band * width;
  };
}

/** Louder until `attack`, then fading; `bend` above 1 fades sooner. */
export const shapeVolume =
  (voice: Waveform, seconds: number, attack = 0.005, bend = 2): Waveform =>
  (time) => {
    if (time < 0 || time > seconds) return 0;
    const rise = Math.min(time / attack, 1);
    return voice(time) * rise * (1 - time / seconds) ** bend;
  };

export const late =
  (voice: Waveform, delay: number): Waveform =>
  (time) =>
    time < delay ? 0 : voice(time - delay);

export const together =
  (...voices: [Waveform, number][]): Waveform =>
  (time) =>
    voices.reduce((sum, [voice, volume]) => sum + voice(time) * volume, 0);

/** A small bell: a tone with two overtones that fade sooner. */
export const bell = (pitch: number, seconds = 0.6): Waveform =>
  together(
    [shapeVolume(glide(pitch, pitch, 1), seconds), 0.7],
    [shapeVolume(glide(pitch * 2.01, pitch * 2.01, 1), seconds * 0.6), 0.25],
    [shapeVolume(glide(pitch * 3.9, pitch * 3.9, 1), seconds * 0.3), 0.12],
  );

const NOTES: Record<string, number> = { C: 0, D: 2, E: 4, F: 5, G: 7, A: 9, B: 11 };

/** "C5", "F#4" or "Bb3" as a MIDI number. */
export function noteNumber(name: string): number {
  const [, letter = 'C', sign = '', octave = '4'] = /^([A-G])([#b]?)(\d)$/.exec(name) ?? [];
  return 12 * (Number(octave) + 1) + (NOTES[letter] ?? 0) + (sign === '#' ? 1 : sign === 'b' ? -1 : 0);
}

export const pitchOf = (name: string) => 440 * 2 ** ((noteNumber(name) - 69) / 12);
