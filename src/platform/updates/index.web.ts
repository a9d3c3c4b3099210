export type { Updates, UpdateStatus } from './contract';
export { updates } from './local';
