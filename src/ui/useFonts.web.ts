/** Small files of Latin letters that every page needs, and Hangul that is fetched with the first Korean text. */
const LATIN = 'U+0-24F,U+2000-22FF,U+2500-26FF';
const HANGUL = 'U+1100-11FF,U+3000-30FF,U+3130-318F,U+AC00-D7A3,U+FF00-FFEF';

const face = (family: string, file: string, weight: string) =>
  [
    ['latin', LATIN],
    ['hangul', HANGUL],
  ]
    .map(
      ([part, range]) =>
        `@font-face{font-family:"${family}";src:url(/fonts/${file}-${part}.woff2) format("woff2");font-weight:${weight};font-display:swap;unicode-range:${range}}`,
    )
    .join('');

const sheet = document.createElement('style');
sheet.textContent =
  face('Ownglyph_minini-Rg', 'gaegu-regular', '100 500') +
  face('Ownglyph_minini-Rg', 'gaegu-bold', '600 900') +
  // One weight for all: the browser would smear an invented bold over letters that are sturdy already.
  face('Jua', 'jua', '100 900');
document.head.append(sheet);
// On its way before the first text asks for it.
void document.fonts?.load('16px Jua');

/** The browser draws at once and changes the letters when their font has come. */
export const useFonts = () => true;
