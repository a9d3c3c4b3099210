import { EVENT_CDN_URL } from '@/api/config';
import { randomOf } from '@/platform/randomOf';

const ballOf = (colour: string, i: number) => ({
  id: i + 1,
  close: `${EVENT_CDN_URL}/summerGatcha/ball_close_${colour}.png`,
  open: `${EVENT_CDN_URL}/summerGatcha/ball_open_${colour}.png`,
});

/** The capsules that fall out of a machine. */
const CapsuleBallAssets = ['blue', 'green', 'yellow', 'purple', 'pink'].map(ballOf);
export type CapsuleBall = (typeof CapsuleBallAssets)[number];

export const pickBall = (): CapsuleBall => randomOf(CapsuleBallAssets) ?? ballOf('blue', 0);
