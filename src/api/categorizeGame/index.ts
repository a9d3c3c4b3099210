export * from './records';
export * from './CategorizeGameAPI';
