import type { AquariumDrawResources } from '@/api/aquarium/records';

export type EventsParams = {
  Contest: undefined;
  /** Which entry, and all of them in the order in which the contest showed them. */
  ContestItem: { contestItemId: number; contestItemIds: readonly number[] };
  Aquarium: { type?: string | number } | undefined;
  AquariumDraw: { drawResources?: AquariumDrawResources } | undefined;
};
