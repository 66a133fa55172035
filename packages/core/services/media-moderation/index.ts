export * from './MediaModeratingResource';
