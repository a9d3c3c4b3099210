import type { Resident } from './Resident.ts';

export type ResidentEntry = readonly [
  username: string,
  displayName: string,
  bio: string,
  avatar: number,
  collectedSeries: readonly number[],
];

/**
 * Makes a resident from the short form of the lists. `profile`: a theme or links, for residents who have more than a plain
 * profile.
 */
export const createResident = (
  uid: number,
  regionCode: Resident['regionCode'],
  [username, displayName, bio, avatar, collectedSeries]: ResidentEntry,
  profile?: Pick<Resident, 'theme' | 'links'>,
): Resident => ({ uid, username, regionCode, displayName, bio, avatar, collectedSeries, ...profile });
