export type Mark = 'b' | 'i' | 'u';

export interface MarkedPiece {
  text: string;
  mark?: Mark;
}

/**
 * Cuts a text at its marks: `<b>bold</b>`, `<i>italic</i>`, `<u>underlined</u>`. Bold ones are found first, then the
 * others in what is left, so marks never nest; one that would cross a line's end stays as it is typed.
 */
export function parseMarks(
  text: string,
  [mark, ...others]: readonly Mark[] = ['b', 'i', 'u'],
): MarkedPiece[] {
  if (!mark) return text ? [{ text }] : [];
  return text
    .split(new RegExp(`<${mark}>(.*?)</${mark}>`))
    .flatMap((piece, at) => (at % 2 === 1 ? [{ text: piece, mark }] : parseMarks(piece, others)));
}
