export * from './codes';
export * from './V0OriginalResource';
