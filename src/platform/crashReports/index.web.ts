export { crashReports } from './local';
