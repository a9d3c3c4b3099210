import { EVENT_CDN_URL } from '@/api/config';
import { anyOf } from '@/platform/anyOf';

const ballOf = (colour: string, i: number) => ({
  id: i + 1,
  close: `${EVENT_CDN_URL}/summerGatcha/ball_close_${colour}.png`,
  open: `${EVENT_CDN_URL}/summerGatcha/ball_open_${colour}.png`,
});

/** The capsules that fall out of a machine. */
const CapsuleBallAssets = ['blue', 'green', 'yellow', 'purple', 'pink'].map(ballOf);
export type CapsuleBall = (typeof CapsuleBallAssets)[number];

export const pickBall = (): CapsuleBall => anyOf(CapsuleBallAssets) ?? ballOf('blue', 0);
