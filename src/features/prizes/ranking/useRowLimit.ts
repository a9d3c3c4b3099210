import { SCREEN_HEIGHT, useFirstTouch } from '@/ui';

/** The height of two strips above the rows: the latest winners, and the fidgets whose ranking can be chosen. */
const STRIPS = 138;
const ROW = 70;

/**
 * How many rows of a ranking at the foot of a party's main page are drawn: those below the screen's edge only after the first
 * touch. `heightAbove` is the height of all that is above the rows, except the strips of winners and of fidgets.
 */
export function useRowLimit(heightAbove: number) {
  const { isTouched, touchProps } = useFirstTouch();
  const rows = Math.max(1, Math.ceil((SCREEN_HEIGHT - heightAbove - STRIPS) / ROW));
  return { rowLimit: isTouched ? undefined : rows, touchProps };
}
