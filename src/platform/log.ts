/**
 * A call to the local replacement of an outside service, kept for tests and for developers at the console. Of players it
 * contains only ids, never names.
 */
export interface LogEntry {
  service: 'analytics' | 'attribution' | 'crashReports' | 'haptics';
  name: string;
  data?: unknown;
}

const MOST_ENTRIES = 500;

declare global {
  var __zumpleLog: LogEntry[] | undefined;
}

export function log(service: LogEntry['service'], name: string, data?: unknown) {
  const entries = (globalThis.__zumpleLog ??= []);
  entries.push({ service, name, data });
  if (entries.length > MOST_ENTRIES) entries.shift();
}
