export * from './records';
export * from './VerificationAPI';
