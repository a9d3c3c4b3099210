import { account } from './account.ts';
import { profile } from './profile.ts';
import { rewards } from './rewards.ts';
import { roulettes } from './roulettes.ts';
import { session } from './session.ts';
import { social } from './social.ts';

/** The endpoints under /users. */
export const users = [...account, ...session, ...rewards, ...roulettes, ...profile, ...social];
