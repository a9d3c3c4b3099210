/** The phases of the draw screen. */
export enum DRAW_STATUS {
  notStart = 0,
  drawing = 1,
  drawEffect = 2,
  finish = 3,
}
