/** `typed`, the changed text of a field that held `before`, without the newest characters that are too many. */
export function dropSurplus(before: string, typed: string, most: number): string {
  // A text that has been too long from the beginning can be shortened letter by letter.
  const surplus = typed.length - Math.max(most, before.length);
  if (surplus <= 0) return typed;
  // Where the new characters end: what follows them has stood there before.
  let end = typed.length;
  for (let i = before.length; i > 0 && typed[end - 1] === before[i - 1]; i--) end--;
  // Emoji go as a whole: of a flag, a letter would stay.
  const added = typed.slice(end + before.length - typed.length, end);
  if (/^(?:[\u2600-\u27BF\uD800-\uDFFF]|\u200D|\uFE0F)+$/.test(added)) return before;
  // The same for half an emoji at the end of a pasted text.
  const kept = typed.slice(0, end - surplus).replace(/[\uD800-\uDBFF]$/, '');
  return kept + typed.slice(end);
}
