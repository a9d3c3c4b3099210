import { bell, breath, glide, late, pitchOf, swell, together, type Voice } from './tone.ts';

interface Effect {
  seconds: number;
  voice: Voice;
}

/** A soft toy under a finger: air goes out, then it springs back. Each number is another toy. */
function squish(number: number): Effect {
  const size = 1 - (number - 1) / 16;
  const seconds = 0.2 + 0.12 * size;
  return {
    seconds: seconds + 0.12,
    voice: together(
      [swell(breath(2600 - 900 * size, 500, seconds, 0.35, number), seconds, 0.012, 1.6), 1.6],
      [swell(glide(300 - 120 * size, 120, seconds), seconds, 0.01, 1.8), 0.7],
      [late(swell(glide(180, 420 - 100 * size, 0.1), 0.12, 0.01, 1.5), seconds), 0.35],
    ),
  };
}

const chime = (notes: string[], step: number, seconds = 0.6): Effect => ({
  seconds: step * (notes.length - 1) + seconds,
  voice: together(
    ...notes.map((note, at): [Voice, number] => [late(bell(pitchOf(note), seconds), step * at), 0.6]),
  ),
});

const knock = (from: number, to: number, seconds: number): Effect => ({
  seconds,
  voice: together(
    [swell(glide(from, to, seconds), seconds, 0.003, 2.5), 0.9],
    [swell(breath(3000, 1200, 0.03, 0.8), 0.03), 0.4],
  ),
});

/** Every short sound, by the name of its file. */
export const effects: Readonly<Record<string, Effect>> = {
  ...Object.fromEntries(Array.from({ length: 12 }, (_, at) => [`squish_${at + 1}`, squish(at + 1)])),
  pop: knock(320, 900, 0.09),
  button: knock(620, 480, 0.07),
  stop: knock(240, 90, 0.22),
  coin: chime(['B5', 'E6'], 0.07, 0.4),
  modal: chime(['G5', 'C6'], 0.08, 0.35),
  success: chime(['C5', 'E5', 'G5', 'C6'], 0.09, 0.7),
  reveal: chime(['G5', 'B5', 'D6', 'G6', 'B6'], 0.06, 0.9),
  fail: {
    seconds: 0.5,
    voice: together(
      [swell(glide(pitchOf('E4'), pitchOf('D4'), 0.2, 'triangle'), 0.22), 0.6],
      [late(swell(glide(pitchOf('C4'), pitchOf('A3'), 0.26, 'triangle'), 0.28), 0.2), 0.6],
    ),
  },
  eat: {
    seconds: 0.42,
    voice: together(
      [swell(breath(2800, 900, 0.1, 0.5, 3), 0.1, 0.004), 1.5],
      [late(swell(breath(2400, 700, 0.1, 0.5, 5), 0.1, 0.004), 0.15), 1.5],
      [late(swell(breath(2000, 600, 0.1, 0.5, 7), 0.1, 0.004), 0.3), 1.2],
    ),
  },
  whoosh: { seconds: 0.5, voice: together([swell(breath(500, 3200, 0.4, 0.5, 2), 0.5, 0.2, 1.4), 1.8]) },
  wave: {
    seconds: 2.6,
    voice: together(
      [swell(breath(350, 1400, 1.2, 0.7, 4), 2.6, 0.9, 1.3), 1.7],
      [swell(breath(2500, 5000, 1.6, 0.9, 6), 2.4, 1.1, 1.8), 0.7],
    ),
  },
  tick: knock(1500, 1400, 0.04),
  jump: knock(300, 640, 0.16),
};
