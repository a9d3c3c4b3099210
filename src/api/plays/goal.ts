import type { Walk } from './walk';

/** The goal is a square of this size. */
export const GOAL_SIZE = 300;

interface Place {
  x: number;
  y: number;
}

export const isAtGoal = (goal: Place, { x, y }: Pick<Walk, 'x' | 'y'>): boolean =>
  x >= goal.x && x <= goal.x + GOAL_SIZE && y >= goal.y && y <= goal.y + GOAL_SIZE;

const START = { aside: 150, below: 10, above: 100 };

/** Around the start nobody has to stop. */
export const isAtStart = (start: Place, { x, y }: Pick<Walk, 'x' | 'y'>): boolean =>
  Math.abs(x - start.x) <= START.aside && y >= start.y - START.below && y <= start.y + START.above;
