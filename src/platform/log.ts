/** One call that a local stand-in took, for tests and for a look in the console: ids only, never names. */
export interface LogEntry {
  service: 'analytics' | 'attribution' | 'crashReports' | 'haptics';
  name: string;
  data?: unknown;
}

const LONGEST = 500;

declare global {
  var __zumpleLog: LogEntry[] | undefined;
}

export function log(service: LogEntry['service'], name: string, data?: unknown) {
  const entries = (globalThis.__zumpleLog ??= []);
  entries.push({ service, name, data });
  if (entries.length > LONGEST) entries.shift();
}
