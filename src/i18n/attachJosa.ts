import { isEndWithConsonant } from './isEndWithConsonant';

/** The two forms of a particle: after a consonant, and after a vowel. */
type Particles = readonly [string, string];
const OBJECT: Particles = ['을', '를'];

/** The word with the Korean particle that its last sound asks for: 사과를, 선물을. */
export function attachJosa(word: string | null | undefined, [closed, open]: Particles = OBJECT): string {
  if (!word) return '';
  // Brackets and emoji are not spoken: "토뭉이 (한정)" ends in 정.
  const lastSpoken = word.match(/[\p{L}\p{N}](?=[^\p{L}\p{N}]*$)/u)?.[0];
  if (!lastSpoken) return `${word}${closed}(${open})`;
  return word + (isSpokenWithFinalConsonant(lastSpoken) ? closed : open);
}

/** Digits count as they are read (영, 일, 삼, 육, 칠, 팔), Latin words as Korean spells them (POP: 팝). */
const isSpokenWithFinalConsonant = (letter: string) =>
  isEndWithConsonant(letter) || /[013678bcgklmnpqt]/i.test(letter);
