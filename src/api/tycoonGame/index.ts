export * from './records';
export * from './TycoonGameAPI';
