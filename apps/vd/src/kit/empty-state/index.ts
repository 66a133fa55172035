export { EmptyState, EmptyStateComponent, type EmptyStateProps } from './EmptyState';
export {
  EmptyStateRemoteImage,
  type EmptyStateRemoteImageProps,
  type PictureSource,
} from './EmptyStateRemoteImage';
export { RemoteSvg } from './RemoteSvg';
