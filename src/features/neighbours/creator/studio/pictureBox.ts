import { BACKGROUND_TYPE, PEDESTAL_TYPE } from '@/api/custom';

const WIDTH = 200;
const heights: Readonly<Record<number, number>> = { [PEDESTAL_TYPE]: 30, [BACKGROUND_TYPE]: 300 };

/** The size of a submission's picture on its card, by the kind of submission. */
export const pictureBox = (type: number) => ({ width: WIDTH, height: heights[type] ?? WIDTH });
