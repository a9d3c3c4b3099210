export * from './records';
export { answering, isUnanswered } from './answering';
export * from './InviteAPI';
