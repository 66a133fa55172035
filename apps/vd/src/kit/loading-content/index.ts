export { LoadingContent, type LoadingContentProps } from './LoadingContent';
