type Fields = Record<string, unknown>;

/** Whether two records of an answer say the same. Thousands are compared in a frame, which texts of them would not be. */
export function isSameRecord(one: unknown, other: unknown): boolean {
  if (one === other) return true;
  if (!one || !other || typeof one !== 'object' || typeof other !== 'object') return false;
  const names = Object.keys(one);
  return (
    names.length === Object.keys(other).length &&
    names.every((name) => isSameRecord((one as Fields)[name], (other as Fields)[name]))
  );
}

/** A fresh answer, made of the records that are known wherever they say the same: nothing draws those anew. */
export function keepSame<Answer>(known: unknown, fresh: Answer): Answer {
  if (isSameRecord(known, fresh)) return known as Answer;
  if (!Array.isArray(known) || !Array.isArray(fresh)) return fresh;
  return fresh.map((entry: unknown, index) => keepSame(known[index], entry)) as Answer;
}
