import { i18n } from '@/i18n';
import { DISPLAY_FONT } from './theme/fontFamilies';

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
  face(DISPLAY_FONT, 'gaegu-regular', '100 500') +
  face(DISPLAY_FONT, 'gaegu-bold', '600 900') +
  // One weight for all: the browser would smear an invented bold over letters that are sturdy already.
  face('Jua', 'jua', '100 900');
document.head.append(sheet);
// On its way before the first text asks for it.
void document.fonts?.load('16px Jua');

/** The letters that home does without. A font that comes while a screen opens lets the browser lay it out twice. */
export async function fetchOtherFonts() {
  const letters = i18n.t('Friends');
  const weights = ['16px', 'bold 16px'].map((size) =>
    document.fonts?.load(`${size} ${DISPLAY_FONT}`, letters),
  );
  await Promise.allSettled(weights);
}

/** The browser draws at once and changes the letters when their font has come. */
export const useFonts = () => true;
