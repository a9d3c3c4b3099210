export type { PushMessage } from './contract';
export { push } from './local';
