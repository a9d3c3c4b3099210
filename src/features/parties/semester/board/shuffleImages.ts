import { shuffled } from '@/platform/shuffled';

/** A face-down ticket on the plate. */
export interface BoardTicket {
  /** From 1. */
  id: number;
  /** Points from the middle of the plate. */
  x: number;
  y: number;
  /** How far it is turned, 0 to 359. */
  deg: number;
}

interface Plate {
  width: number;
  /** Whether the tickets lie in a row; otherwise in a column. */
  isRow: boolean;
}

// Shares of the plate's width.
/** From one ticket to the next, before they slip. */
const GAP = 0.07;
/** Each ticket slips at random, by at most half of this to either side. */
const SLIP = 0.5;
/** The farthest that a ticket may lie from the middle. */
const EDGE = 0.27;

/** The same tickets in another order, each thrown down anew: a loose pile, and none of them beside the plate. */
export function shuffleImages(tickets: readonly BoardTicket[], { width, isRow }: Plate): BoardTicket[] {
  const slip = () => (Math.random() - 0.5) * SLIP;
  const place = (share: number) => Math.round(Math.max(-EDGE, Math.min(EDGE, share)) * width);
  return shuffled(tickets).map(({ id }, i) => {
    const along = GAP * (i - (tickets.length - 1) / 2);
    const x = place(slip() + (isRow ? along : 0));
    const y = place(slip() + (isRow ? 0 : along));
    return { id, x, y, deg: Math.floor(Math.random() * 360) };
  });
}
