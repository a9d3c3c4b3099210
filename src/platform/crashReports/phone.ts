import { getCrashlytics, log, recordError, setUserId } from '@react-native-firebase/crashlytics';
import type { CrashReports } from './contract';

export const createPhoneCrashReports = (): CrashReports => ({
  setUserId: (userId) => void setUserId(getCrashlytics(), userId).catch(() => undefined),
  recordError(error, context) {
    if (context) log(getCrashlytics(), JSON.stringify(context));
    recordError(getCrashlytics(), error instanceof Error ? error : new Error(String(error)));
  },
});
