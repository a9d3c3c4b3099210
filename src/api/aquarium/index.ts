export * from './records';
export * from './AquariumAPI';
