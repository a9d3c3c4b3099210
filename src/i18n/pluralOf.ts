const ENDINGS: readonly (readonly [RegExp, string])[] = [
  // Names that stay as they are: "POP", "Pajamas", "Photocard A Ver."
  [/(^|\s)[A-Z]+$|[^A-Za-z]$|[^s]s$/, '$&'],
  [/(s|x|z|ch|sh)$/, '$1es'],
  [/([^aeiou])y$/, '$1ies'],
  [/$/, 's'],
];

/** What a thing is called in English when there are several: "Birthday Tickets", "Snow Bunnies". */
export function pluralOf(name: string): string {
  const [ending, many] = ENDINGS.find(([one]) => one.test(name)) ?? [/$/, ''];
  return name.replace(ending, many);
}
