/** `typed`, the changed text of a field that held `before`, without the newest characters that are too many. */
export function dropSurplus(before: string, typed: string, most: number): string {
  // A text that has been too long from the beginning can be shortened letter by letter.
  const surplus = typed.length - Math.max(most, before.length);
  if (surplus <= 0) return typed;
  // Where the new characters end: what follows them has stood there before.
  let end = typed.length;
  for (let i = before.length; i > 0 && end > surplus && typed[end - 1] === before[i - 1]; i--) end--;
  // Half an emoji goes as well.
  const kept = typed.slice(0, end - surplus).replace(/[\uD800-\uDBFF]$/, '');
  return kept + typed.slice(end);
}
