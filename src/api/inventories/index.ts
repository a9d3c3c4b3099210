export * from './records';
export * from './InventoriesAPI';
