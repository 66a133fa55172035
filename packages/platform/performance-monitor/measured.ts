import { AppMetricsModule } from '@platform/app-metrics';
import { PerformanceMonitor } from './PerformanceMonitor';

/** Ends a measure of the start, and keeps it. One that does not run is left out. */
export async function recordTrace(name: string) {
  const time = await PerformanceMonitor.stopTrace(name);
  if (time !== undefined) AppMetricsModule.addMetric(name, time);
}

/** Keeps how long a step of the start took. */
export async function measured<Result>(name: string, step: () => Promise<Result>) {
  await PerformanceMonitor.startTrace(name);
  const result = await step();
  await recordTrace(name);
  return result;
}
