export { AppMetricsModule } from './AppMetricsModule';
