/** The same entries in random order. */
export function shuffled<Entry>(list: readonly Entry[]): Entry[] {
  const rest = [...list];
  return list.flatMap(() => rest.splice(Math.floor(Math.random() * rest.length), 1));
}
