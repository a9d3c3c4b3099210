import { drawFidget, FIDGET_SIZE } from './drawFidget.ts';
import { nested } from './nested.ts';

/** A sleeping chick, for the buttons of games that are over for today. Its middle is at `x`, `y`. */
export async function sleepingChick(x: number, y: number, size: number): Promise<string> {
  const chick = await drawFidget(
    { toy: '1f425', extra: 'night_cap', friend: '1f4a4', face: 'sleepy' },
    { hasNoShadow: true },
  );
  return nested(chick, { x: x - size / 2, y: y - size / 2, scale: size / FIDGET_SIZE });
}
