import { namedToys, usualToys } from '../content/namedToys.ts';

const SEATS = 3;

/** The toys of which a text talks, in its order; the usual ones take the seats that stay empty. */
export function toysIn(english: string): string[] {
  const named = english
    .toLowerCase()
    .split(/[^a-z]+/)
    .flatMap((word) => (Object.hasOwn(namedToys, word) ? (namedToys[word] ?? []) : []));
  return [...new Set([...named, ...usualToys])].slice(0, SEATS);
}
