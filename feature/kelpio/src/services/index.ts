export type * from './answers';
export * from './KelpioResource';
export * from './useCases';
