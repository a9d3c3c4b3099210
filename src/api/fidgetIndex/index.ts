export * from './records';
export * from './FidgetIndexAPI';
