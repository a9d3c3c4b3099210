export * from './AdventCalendarAPI';
export * from './records';
