export { attachLive } from './attachLive.ts';
export type { LiveFacts } from './LiveFacts.ts';
export { liveOf } from './liveOf.ts';
