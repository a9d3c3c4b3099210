export * from './records';
export * from './NpcAPI';
export { reportQuestProgress } from './reportQuestProgress';
