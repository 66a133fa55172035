export * from './BffResource';
