export * from './records';
export * from './SecondAnniversaryAPI';
