import { boardArt } from '../semesterArt';

/** The pocket of a photocard, and its upper edge from closed to off. */
export const tearPictures = (colour: 'Pink' | 'Blue') =>
  Array.from({ length: 10 }, (_, i) => boardArt(`${colour}_0${i}`));
