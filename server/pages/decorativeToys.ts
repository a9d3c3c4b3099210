import { namedToys, usualToys } from '../content/namedToys.ts';

const TOYS_ON_A_PAGE = 3;

/** The toys that decorate a web page: first those that its English text names, then the usual ones until there are enough. */
export function decorativeToys(english: string): string[] {
  const named = english
    .toLowerCase()
    .split(/[^a-z]+/)
    .flatMap((word) => (Object.hasOwn(namedToys, word) ? (namedToys[word] ?? []) : []));
  return [...new Set([...named, ...usualToys])].slice(0, TOYS_ON_A_PAGE);
}
