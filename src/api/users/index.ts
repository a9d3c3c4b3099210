export * from './records';
export * from './UsersAPI';
export * from './getReportTypeString';
