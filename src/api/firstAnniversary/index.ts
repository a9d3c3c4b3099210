export * from './FirstAnniversaryAPI';
export * from './records';
