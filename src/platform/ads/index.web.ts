export type { Ad, AdEvents, AdKind, AdRevenue, Ads } from './contract';
export { ads } from './local';
