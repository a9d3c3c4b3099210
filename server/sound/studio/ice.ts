import type { Effect } from './Effect.ts';
import { bell, noiseGlide, glide, late, shapeVolume, together, type Waveform } from './tone.ts';

/** One blow on the ice: a sharp click, and a thud that falls from the pitch `depth`. */
const blow = (depth: number): [Waveform, number][] => [
  [shapeVolume(noiseGlide(6400, 2600, 0.03, 0.9, 3), 0.04, 0.001, 1.6), 1.6],
  [shapeVolume(glide(depth, depth / 2, 0.1), 0.16, 0.002, 2), 0.6],
];

/** Cracks that run through the block: short dry sounds, at irregular times within `seconds`. */
const cracks = (count: number, seconds: number, seed: number): [Waveform, number][] =>
  Array.from({ length: count }, (_, i): [Waveform, number] => {
    const share = (i * 0.618 + seed * 0.37) % 1;
    const pitch = 2600 + 3800 * ((i * 0.755 + seed * 0.2) % 1);
    return [
      late(shapeVolume(noiseGlide(pitch, pitch / 2, 0.02, 0.7, seed + i), 0.03, 0.001, 1.4), share * seconds),
      2,
    ];
  });

/** Pieces of ice that fall and ring, higher and higher. */
const shards = (count: number, seconds: number): [Waveform, number][] =>
  Array.from({ length: count }, (_, i): [Waveform, number] => [
    late(bell(1900 + 2700 * ((i * 0.618) % 1) + i * 60, 0.34), 0.05 + (i / count) * seconds),
    0.3 * (1 - i / (2 * count)),
  ]);

/** The blows on a block of ice, from the first to the last. */
export const ice: Readonly<Record<string, Effect>> = {
  ice_1: {
    seconds: 0.6,
    voice: together(...blow(420), [late(bell(2637, 0.5), 0.01), 0.5], [late(bell(3951, 0.4), 0.05), 0.35]),
    loudness: 0.8,
  },
  ice_2: { seconds: 0.5, voice: together(...blow(300), ...cracks(7, 0.26, 2)) },
  ice_3: { seconds: 0.7, voice: together(...blow(240), ...cracks(14, 0.44, 5)) },
  ice_4: { seconds: 1.3, voice: together(...blow(170), ...cracks(16, 0.22, 7), ...shards(14, 0.7)) },
};
