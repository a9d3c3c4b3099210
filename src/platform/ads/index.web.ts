export type { AdRevenue } from './contract';
export { ads } from './local';
