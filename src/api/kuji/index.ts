export * from './records';
export * from './KujiAPI';
export * from './drawFromMachine';
