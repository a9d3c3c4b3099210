import { letters, type LetterStyle } from './letters.ts';
import { gradient } from './gradient.ts';

export interface TitleStyle extends Pick<LetterStyle, 'align' | 'maxWidth'> {
  size: number;
  /** Light and strong colour of the letters. */
  colours?: readonly [string, string];
  /** Colour of the outline right round the letters. */
  edge?: string;
  /** Colour of a second, outer outline; if undefined, there is none. */
  rim?: string;
}

/** Display lettering: bright letters with a deep edge and, if asked, a light rim round that. */
export function title(text: string, x: number, y: number, style: TitleStyle): string {
  const { size, colours = ['#FFFFFF', '#FFE3F4'], edge = '#6A3BD1', rim, align = 'middle', maxWidth } = style;
  const place = { size, align, maxWidth };
  const outer = rim
    ? letters(text, x, y, { ...place, fill: rim, outline: rim, outlineWidth: size * 0.32 })
    : '';
  const depth = letters(text, x, y + size * 0.045, {
    ...place,
    fill: edge,
    outline: edge,
    outlineWidth: size * 0.17,
  });
  return `${outer}${depth}${letters(text, x, y, { ...place, fill: gradient('down', ...colours), outline: edge, outlineWidth: size * 0.15 })}`;
}
