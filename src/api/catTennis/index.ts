export * from './records';
export * from './CatTennisAPI';
