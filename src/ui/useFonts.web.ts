import parts from '@/assets/letters.json';
import { i18n } from '@/i18n';
import { DISPLAY_FONT } from './theme/fontFamilies';

/**
 * The emoji in the game's own texts, for browsers that have none. Their file was cut with fontTools' `pyftsubset` from the one in the
 * package `@fontsource/noto-color-emoji`, without its table `SVG `.
 */
const EMOJI =
  'U+200D,U+23F3,U+2611,U+26A0-26A1,U+2705,U+2709,U+2714,U+2728,U+FE0F,U+1F1F0,U+1F1F7-1F1F8,U+1F1FA,U+1F30A,' +
  'U+1F319,U+1F340,U+1F351,U+1F360,U+1F368,U+1F381-1F382,U+1F389,U+1F3A8,U+1F3BE,U+1F3C1,U+1F419,U+1F433,' +
  'U+1F449,U+1F44B,U+1F44D,U+1F451,U+1F47B,U+1F49D,U+1F4A5-1F4A6,U+1F4A8,U+1F4B0,U+1F4B8,U+1F4C5,U+1F4CB,' +
  'U+1F4DD,U+1F4E2,U+1F4E6,U+1F4F1-1F4F2,U+1F4FA,U+1F513-1F514,U+1F525,U+1F5DD,U+1F609,U+1F60E,U+1F61A,U+1F632,' +
  'U+1F64B-1F64C,U+1F6A8,U+1F911,U+1F916,U+1F97A,U+1FA84,U+1FAE5,U+1FAE7-1FAE8';
const emojiFace = (family: string, weight: string) =>
  `@font-face{font-family:"${family}";src:local("Apple Color Emoji"),local("Segoe UI Emoji"),local("Noto Color Emoji"),` +
  // `tech` says what the font needs: a browser that cannot draw it goes on to the next font instead of showing nothing.
  `url(/fonts/noto-emoji.woff2) format("woff2") tech(color-COLRv1);font-weight:${weight};font-display:swap;unicode-range:${EMOJI}}`;

/**
 * A small file of Latin letters that every page needs, and one of Hangul that is fetched with the first Korean text.
 * Browsers combine files to one font only if their weights are the same, so that each weight needs its own emoji.
 */
const face = (family: string, file: string, weight: string) =>
  Object.entries(parts)
    .map(
      ([part, range]) =>
        `@font-face{font-family:"${family}";src:url(/fonts/${file}-${part}.woff2) format("woff2");font-weight:${weight};font-display:swap;unicode-range:${range}}`,
    )
    .join('') + emojiFace(family, weight);

const sheet = document.createElement('style');
sheet.textContent =
  face(DISPLAY_FONT, 'gaegu-regular', '100 500') +
  face(DISPLAY_FONT, 'gaegu-bold', '600 900') +
  // One file for all weights: otherwise browsers would thicken its letters for bold text, and they are sturdy already.
  face('Jua', 'jua', '100 900');
document.head.append(sheet);
// Starts to load the font before the first text needs it.
void document.fonts?.load('16px Jua');

/** Loads the fonts that home does not need: if they arrived while a screen opens, the browser would lay it out twice. */
export async function fetchOtherFonts() {
  // Any text in the player's language: `load` fetches only the files that have its letters.
  const letters = i18n.t('Friends');
  const weights = ['16px', 'bold 16px'].map((size) =>
    document.fonts?.load(`${size} ${DISPLAY_FONT}`, letters),
  );
  await Promise.allSettled(weights);
}

/** The browser shows texts at once, and changes their letters when the font has loaded. */
export const useFonts = () => true;
