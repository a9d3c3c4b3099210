/** The calendar's height divided by its width. */
const SHAPE = 1.815;

/** The largest size at which the calendar fits into this space. */
export const fitBoard = ({ width, height }: { width: number; height: number }) =>
  height >= width * SHAPE ? { width, height: width * SHAPE } : { width: height / SHAPE, height };
