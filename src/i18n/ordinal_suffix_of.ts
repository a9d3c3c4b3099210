const SUFFIXES: Readonly<Record<number, string>> = { 1: 'st', 2: 'nd', 3: 'rd' };

/** 1st, 2nd, 3rd, 4th, but 11th, 12th and 13th. */
export function ordinal_suffix_of(number: number): string {
  const isTeen = number % 100 >= 11 && number % 100 <= 13;
  return number + ((!isTeen && SUFFIXES[number % 10]) || 'th');
}
