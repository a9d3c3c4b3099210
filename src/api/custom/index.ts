export * from './records';
export * from './CustomAPI';
export * from './uploadImage';
