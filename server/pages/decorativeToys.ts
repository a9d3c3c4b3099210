import { toyByWord, fallbackToys } from '../content/toyByWord.ts';

const TOYS_ON_A_PAGE = 3;

/** The toys that decorate a web page: first those that its English text names, then the usual ones until there are enough. */
export function decorativeToys(english: string): string[] {
  const named = english
    .toLowerCase()
    .split(/[^a-z]+/)
    .flatMap((word) => (Object.hasOwn(toyByWord, word) ? (toyByWord[word] ?? []) : []));
  return [...new Set([...named, ...fallbackToys])].slice(0, TOYS_ON_A_PAGE);
}
