import type { Prize } from './Prize.ts';

/** Capital letters and digits, at most 15. */
export interface SecretCode {
  code: string;
  /** Without a prize the code is known but may not be used. */
  prize?: Prize;
  /** How many players may use it; without it everybody, once each. */
  uses?: number;
}

export const secretCodes: readonly SecretCode[] = [
  { code: 'HELLOZUMPLE', prize: { pop: 500, weight: 1 } },
  { code: 'SQUISHME', prize: { itemId: 88, weight: 1 } },
  { code: 'FOURCANDLES', prize: { itemId: 268, weight: 1 } },
  { code: 'CUBEDAY', prize: { cube: 10, weight: 1 } },
  { code: 'FIRSTONLY', prize: { cube: 50, weight: 1 }, uses: 1 },
  { code: 'STAFFROOM' },
];

export function secretCode(code: string): SecretCode | undefined {
  return secretCodes.find((one) => one.code === code);
}
