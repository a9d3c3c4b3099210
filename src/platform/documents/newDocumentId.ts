const DIGITS = '0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz';
let last = 0;

/**
 * Twenty letters and digits that sort by time: a collection that is read without `orderBy` is in the order in which it was
 * written.
 */
export function newDocumentId(now: number): string {
  // A counter below the millisecond keeps two ids of one moment in order.
  last = Math.max(last + 1, Math.floor(now) * 1000);
  let id = '';
  for (let rest = last; id.length < 9; rest = Math.floor(rest / DIGITS.length)) {
    id = `${DIGITS[rest % DIGITS.length]}${id}`;
  }
  while (id.length < 20) id += DIGITS[Math.floor(Math.random() * DIGITS.length)];
  return id;
}
