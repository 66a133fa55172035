import { AppMetricsModule } from '@platform/app-metrics';
import { crashReports } from '@platform/crash-reports';
import { PerformanceMonitor } from '@platform/performance-monitor';
import { registerRootComponent } from 'expo';
import type { ComponentType } from 'react';
import { initHandleErrors } from './initHandleErrors';
import { installSentry } from './installSentry';

try {
  PerformanceMonitor.nativeAppTrace(true).then((time) => {
    if (time) AppMetricsModule.addMetric('nativeApplicationLoad', time);
  });
  PerformanceMonitor.startTrace('jsSplashDismiss');
} catch {
  // The app starts without its measures.
}
initHandleErrors();
installSentry();

/** Makes a component the root of the app, watched by the crash reporter. */
export const registerComponent = (factory: () => ComponentType) =>
  registerRootComponent(crashReports.wrap(factory()));
