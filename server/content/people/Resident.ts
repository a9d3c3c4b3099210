import type { SocialMediaId } from '../../../src/api/users/records.ts';

/** Somebody who lives in the world from the start. */
export interface Resident {
  uid: number;
  username: string;
  regionCode: 'KR' | 'US';
  displayName: string;
  bio: string;
  avatar: number;
  /** Ids of the series they collect; all but the first are complete. */
  loves: readonly number[];
  /** What their profile wears; otherwise it is plain. */
  theme?: number;
  /** Services whose signs hang on their profile. */
  links?: readonly SocialMediaId[];
}
