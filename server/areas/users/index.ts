import { account } from './account.ts';

/** The endpoints under /users. */
export const users = [...account];
