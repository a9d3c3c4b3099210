import { BACKGROUND_TYPE, PEDESTAL_TYPE } from '@/api/custom';

const WIDTH = 200;
const heights: Readonly<Record<number, number>> = { [PEDESTAL_TYPE]: 30, [BACKGROUND_TYPE]: 300 };

/** The room that the picture of a submission gets on its card, by kind. */
export const pictureBox = (type: number) => ({ width: WIDTH, height: heights[type] ?? WIDTH });
