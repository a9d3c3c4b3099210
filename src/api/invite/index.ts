export * from './records';
export { answered, isUnanswered } from './answered';
export * from './InviteAPI';
