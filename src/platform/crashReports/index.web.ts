export type { CrashReports } from './contract';
export { crashReports } from './local';
