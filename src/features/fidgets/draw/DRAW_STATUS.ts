/** The phases of the draw screen. */
export enum DRAW_STATUS {
  notStart = 0,
  drawing = 1,
  /** The animations of seasonal fidgets; skipped if none was drawn. */
  drawEffect = 2,
  finish = 3,
}
