export type { Push, PushMessage, PushPermission } from './contract';
export { push } from './local';
