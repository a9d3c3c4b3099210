export { attachLive, type LiveOptions } from './attachLive.ts';
export type { LiveFacts } from './facts.ts';
export { liveOf } from './liveOf.ts';
