export type { Analytics } from './contract';
export { analytics } from './local';
