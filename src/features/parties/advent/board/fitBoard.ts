/** Height by width. */
const SHAPE = 1.815;

/** The largest calendar that fits into its place. */
export const fitBoard = ({ width, height }: { width: number; height: number }) =>
  height >= width * SHAPE ? { width, height: width * SHAPE } : { width: height / SHAPE, height };
