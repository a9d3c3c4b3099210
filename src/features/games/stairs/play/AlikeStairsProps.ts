import type { LookPicture } from './stairPictures';
import type { Look, StairViews } from './StairViews';

export interface AlikeStairsProps extends LookPicture {
  views: StairViews['pools'][Look];
}
