export * from './constants';
export * from './filterChoices';
export * from './propertyTypes';
export * from './sorting';
