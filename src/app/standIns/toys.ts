import type { TextKey } from '@/i18n';

interface Toy {
  name: TextKey;
  /** The slogan of the ad. */
  line: TextKey;
  /** Backdrop, body, and the darker shade of the body. */
  colors: [backdrop: string, body: string, shade: string];
}

/** The local replacement for the ad network advertises these made-up toys. */
export const toys: readonly Toy[] = [
  { name: 'ToyBloop', line: 'ToyBloopLine', colors: ['#FFE0A8', '#FF8A5C', '#E96B3C'] },
  { name: 'ToyMochi', line: 'ToyMochiLine', colors: ['#C9F2E4', '#45C4A0', '#2A9F7E'] },
  { name: 'ToyPlop', line: 'ToyPlopLine', colors: ['#CFE3FF', '#5E8BFF', '#3D67DB'] },
];
