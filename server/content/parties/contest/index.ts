export * from './comments.ts';
export * from './contest.ts';
export * from './entries.ts';
