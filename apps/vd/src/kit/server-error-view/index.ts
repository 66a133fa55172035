export { ServerErrorView, type ServerErrorViewProps } from './ServerErrorView';
