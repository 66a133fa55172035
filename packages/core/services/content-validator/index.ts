export * from './ContentValidatorResource';
