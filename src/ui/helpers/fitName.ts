const HANGUL = /[ᄀ-ᇿ㄰-㆏가-힣]/;

/** About how wide a letter of the round font is, as a share of its size. */
const widthOf = (letter: string) => {
  if (HANGUL.test(letter)) return 0.88;
  if (" .,'’!il1".includes(letter)) return 0.3;
  if ('mwAMW'.includes(letter)) return 0.7;
  return letter === letter.toLowerCase() ? 0.54 : 0.66;
};

/** The font size at which `name` is at most `space` points wide, but at least `smallest`: longer names have to be cut off. */
export function fitName(
  name: string,
  space: number,
  { largest, smallest = 8 }: { largest: number; smallest?: number },
) {
  const width = Array.from(name).reduce((sum, letter) => sum + widthOf(letter), 0);
  return Math.max(smallest, Math.min(largest, Math.floor((space / width) * 2) / 2));
}
