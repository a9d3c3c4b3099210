import { throwIfRefused } from '../throwIfRefused';
import { KujiAPI } from './KujiAPI';
import type { KujiEvent, MachinePrize, PairDrawResult } from './records';

/** Draws at an event's machine for one ticket. Returns the pictures in the machine's two windows, and the prize. */
export async function drawFromMachine(
  event: KujiEvent,
  requestKey: string,
): Promise<PairDrawResult<MachinePrize>> {
  const { drawItemV2Result } = await throwIfRefused(KujiAPI.postDrawItemV2({ event }, requestKey));
  if (!drawItemV2Result) throw new Error('No prize came with the answer');
  return drawItemV2Result;
}
