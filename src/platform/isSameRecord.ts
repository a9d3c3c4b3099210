type Fields = Record<string, unknown>;

/**
 * Whether two records of an answer say the same. Thousands are compared in a frame, which texts of them would not be, nor
 * lists of their names: phones' engines take twice as long for those.
 */
export function isSameRecord(one: unknown, other: unknown): boolean {
  if (one === other) return true;
  if (!one || !other || typeof one !== 'object' || typeof other !== 'object') return false;
  let more = 0;
  for (const name in one) {
    if (!isSameRecord((one as Fields)[name], (other as Fields)[name])) return false;
    more++;
  }
  for (const _name in other) more--;
  return more === 0;
}

/** A fresh answer, made of the records that are known wherever they say the same: nothing draws those anew. */
export function keepSame<Answer>(known: unknown, fresh: Answer): Answer {
  if (isSameRecord(known, fresh)) return known as Answer;
  if (!Array.isArray(known) || !Array.isArray(fresh)) return fresh;
  return fresh.map((entry: unknown, index) => keepSame(known[index], entry)) as Answer;
}
