import { PixelRatio } from 'react-native';

/** Few sizes, so that a tile and a slightly larger card share one download. */
const WIDTHS = [64, 120, 220, 330, 480, 720, 1080];
/** More than two pixels a point make no visible difference, but files that are twice as large. */
const SHARPEST = 2;

/** Asks our own picture host for a picture in the size in which it is shown. Addresses of other hosts stay as they are. */
export function sizedPicture(imagePath: string, points: number): string {
  const pixels = points * Math.min(PixelRatio.get(), SHARPEST);
  const width = WIDTHS.find((candidate) => candidate >= pixels);
  if (!width || !imagePath.includes('/cdn/') || /[?&]w=/.test(imagePath)) return imagePath;
  return `${imagePath}${imagePath.includes('?') ? '&' : '?'}w=${width}`;
}
