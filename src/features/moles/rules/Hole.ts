import type { MoleGameCharacterInfo } from '@/api/moleGame/records';

export enum HoleStatus {
  READY = 'ready',
  UP = 'up',
  /** Hit: it stays in sight for a moment. */
  CATCHED = 'catched',
}

/** A hole and whoever looks out of it. Moments are milliseconds of the round. */
export interface Hole {
  readonly index: number;
  status: HoleStatus;
  character?: MoleGameCharacterInfo;
  hasPop: boolean;
  /** When it came up, or was hit. */
  since: number;
  /** When the hole is free again. */
  until: number;
}

export const createHole = (index: number): Hole => ({
  index,
  status: HoleStatus.READY,
  hasPop: false,
  since: 0,
  until: 0,
});
