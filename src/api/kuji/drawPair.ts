import { accepted } from '../accepted';
import { KujiAPI } from './KujiAPI';
import type { KujiEvent, MachinePrize, PairDrawResult } from './records';

/** Uses up a ticket at an event's machine with two windows: what they show, and what it has drawn. */
export async function drawPair(event: KujiEvent, requestKey: string): Promise<PairDrawResult<MachinePrize>> {
  const { drawItemV2Result } = await accepted(KujiAPI.postDrawItemV2({ event }, requestKey));
  if (!drawItemV2Result) throw new Error('No prize came with the answer');
  return drawItemV2Result;
}
