import type { Prize } from '../Prize.ts';

/** A code that players tell the character Professor Hoo to get a prize: at most 15 capital letters and digits. */
export interface SecretCode {
  code: string;
  /** Without a prize, players who enter the code are told that they may not use it. The prize's `weight` has no effect. */
  prize?: Prize;
  /** How many players may use it, once each; all players when not given. */
  uses?: number;
}

export const secretCodes: readonly SecretCode[] = [
  // A computer player's message to new players and a greeting of the octopus tell these.
  { code: 'HELLOZUMPLE', prize: { pop: 500, weight: 1 } },
  { code: 'SQUISHME', prize: { itemId: 88, weight: 1 } },
  // Each notice ends with one of these.
  { code: 'BATHTIME', prize: { itemId: 276, weight: 1 } },
  { code: 'HAPPYTRADES', prize: { pop: 200, weight: 1 } },
  { code: 'STAMPSTAMP', prize: { cube: 3, weight: 1 } },
  { code: 'CRAYON', prize: { itemId: 113, weight: 1 } },
  { code: 'BLOSSOM', prize: { itemId: 116, weight: 1 } },
  { code: 'SPLASH', prize: { itemId: 45, weight: 1 } },
  { code: 'ACORN', prize: { itemId: 20, weight: 1 } },
  { code: 'SNOWBALL', prize: { itemId: 126, weight: 1 } },
  // The game tells players none of these.
  { code: 'FOURCANDLES', prize: { itemId: 268, weight: 1 } },
  { code: 'CUBEDAY', prize: { cube: 10, weight: 1 } },
  { code: 'FIRSTONLY', prize: { cube: 50, weight: 1 }, uses: 1 },
  { code: 'STAFFROOM' },
];

export function secretCode(code: string): SecretCode | undefined {
  return secretCodes.find((one) => one.code === code);
}
