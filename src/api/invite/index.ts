export * from './records';
export { invitesBeingAnswered, isUnanswered } from './invitesBeingAnswered';
export * from './InviteAPI';
