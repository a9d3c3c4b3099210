export * from './records';
export * from './ClientsAPI';
export * from './deviceStorage';
export * from './registration';
export * from './version';
