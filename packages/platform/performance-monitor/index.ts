export { measured, recordTrace } from './measured';
export { PerformanceMonitor } from './PerformanceMonitor';
