import type { ReelPlayState } from '@/ui/reels';

/**
 * Which of its six faces the button shows: for starting, for stopping the left half of the picture, and for stopping the
 * right half, each raised and pressed. The pressed face for starting stays until the prize is known.
 */
export function buttonFace(
  { step, stopped, prize }: Pick<ReelPlayState<unknown>, 'step' | 'stopped' | 'prize'>,
  isDown: boolean,
): number {
  if (step === 'ready') return 0;
  if (prize === undefined) return 1;
  if (stopped.length === 0) return 2;
  // While the button is down, `stopped` already contains the half that this press has stopped.
  return isDown ? 2 * stopped.length + 1 : 4;
}
