export * from './MoleGameAPI';
export * from './records';
