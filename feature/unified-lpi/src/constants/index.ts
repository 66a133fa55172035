export * from './cards';
export * from './chartData';
export * from './enums';
export * from './GAUGE_LEVEL_ICON';
export * from './looks';
export * from './serviceCodes';
export * from './tour';
