export * from './records';
export * from './CollectionAPI';
