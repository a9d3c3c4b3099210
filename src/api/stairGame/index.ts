export * from './records';
export * from './StairGameAPI';
