export * from './records';
export * from './serviceFilters';
