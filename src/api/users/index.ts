export * from './records';
export * from './UsersAPI';
export * from './getPlayer';
export * from './getReportTypeString';
