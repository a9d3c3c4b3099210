import { PixelRatio } from 'react-native';

/** Few sizes, so that a tile and a slightly larger card share one download. */
const WIDTHS = [64, 120, 220, 330, 480, 720, 1080];
/** Beyond two pixels a point nobody sees a difference, but every picture weighs twice as much. */
const SHARPEST = 2;

/** The address of a picture of our own host in the size in which it is shown, given in points; others stay as they are. */
export function sizedPicture(imagePath: string, points: number): string {
  const pixels = points * Math.min(PixelRatio.get(), SHARPEST);
  const width = WIDTHS.find((candidate) => candidate >= pixels);
  if (!width || !imagePath.includes('/cdn/') || /[?&]w=/.test(imagePath)) return imagePath;
  return `${imagePath}${imagePath.includes('?') ? '&' : '?'}w=${width}`;
}
