export { PerformanceMonitor } from './PerformanceMonitor';
