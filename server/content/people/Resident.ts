import type { SocialMediaId } from '../../../src/api/users/records.ts';

/** A computer player. The server adds each of them to its players when it starts. */
export interface Resident {
  uid: number;
  username: string;
  regionCode: 'KR' | 'US';
  displayName: string;
  bio: string;
  avatar: number;
  /** Ids of the series they collect; all but the first are complete. */
  collectedSeries: readonly number[];
  /** The theme of their profile; without one it is plain. */
  theme?: number;
  /** Services to which their profile has links. */
  links?: readonly SocialMediaId[];
}
