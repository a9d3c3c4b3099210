export type { Attribution, AttributionOptions, AttributionUser } from './contract';
export { attribution } from './local';
