type Fields = Record<string, unknown>;

const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * Fills in what the back end has left out of an answer, or sent as null: some send null for an empty list. Also looks into the
 * records of the answer, but not into the entries of its lists.
 */
export function withDefaults<Whole extends object>(
  defaults: Whole,
  sent: { [Part in keyof Whole]?: Whole[Part] | null },
): Whole {
  const parts = Object.entries(sent).flatMap(([name, part]) => {
    if (part === null || part === undefined) return [];
    const whole = (defaults as Fields)[name];
    return [[name, isRecord(whole) && isRecord(part) ? withDefaults(whole, part) : part]];
  });
  return { ...defaults, ...Object.fromEntries(parts) };
}
