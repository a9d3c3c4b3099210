import { log } from '../log';
import type { CrashReports } from './contract';

export const crashReports: CrashReports = {
  setUserId: (userId) => log('crashReports', 'setUserId', { userId }),
  recordError(error, context) {
    log('crashReports', error instanceof Error ? error.name : 'error', context);
    console.error(error);
  },
};
