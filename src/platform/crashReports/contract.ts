export interface CrashReports {
  setUserId(userId: string): void;
  /** `context` holds ids, never names or texts of players. */
  recordError(error: unknown, context?: Record<string, string | number>): void;
}
