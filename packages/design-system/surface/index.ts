export { DefaultSurfaceForeground } from './DefaultSurfaceForeground';
export { type ByState, type InteractionState, stateToToken } from './InteractionState';
export { Surface, type SurfaceProps } from './Surface';
export type { SurfacePressableProps } from './SurfacePressable';
export { usePressableState } from './usePressableState';
