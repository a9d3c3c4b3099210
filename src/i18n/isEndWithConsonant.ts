const FIRST_SYLLABLE = 0xac00;
const LAST_SYLLABLE = 0xd7a3;
const FINALS_PER_VOWEL = 28;

/** Whether a word's last letter is a Hangul syllable with a final consonant: Korean particles depend on it. */
export function isEndWithConsonant(word: string | null | undefined): boolean {
  const code = word ? word.charCodeAt(word.length - 1) : 0;
  return code >= FIRST_SYLLABLE && code <= LAST_SYLLABLE && (code - FIRST_SYLLABLE) % FINALS_PER_VOWEL !== 0;
}
