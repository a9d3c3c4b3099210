/** A consonant and the dots with which Korean keyboards of ten keys begin a vowel: "ㅇ·" becomes "어" with the next key. */
const OPEN_SYLLABLE = /[ㄱ-ㅎ][ㆍᆞᆢ·•‥﹕]$/;

/** `typed`, the changed text of a field that held `before`, without the newest characters that are too many. */
export function dropSurplus(before: string, typed: string, most: number): string {
  // A text that has been too long from the beginning can be shortened letter by letter.
  const surplus = typed.length - Math.max(most, before.length);
  if (surplus <= 0) return typed;
  // Where the new characters end: what follows them has stood there before.
  let end = typed.length;
  for (let i = before.length; i > 0 && typed[end - 1] === before[i - 1]; i--) end--;
  if (surplus === 1 && OPEN_SYLLABLE.test(typed.slice(0, end))) return typed;
  // Emoji go as a whole: of a flag, a letter would stay, and of a key with a number, the number.
  const added = typed.slice(end + before.length - typed.length, end);
  if (/^(?:.\uFE0F\u20E3?|[\u2600-\u27BF\uD800-\uDFFF]|\u200D)+$/.test(added)) return before;
  // The same for half an emoji at the end of a pasted text.
  const kept = typed.slice(0, end - surplus).replace(/[\uD800-\uDBFF]$/, '');
  return kept + typed.slice(end);
}
