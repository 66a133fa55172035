import { BUILD_PROFILE, SENTRY_DSN, SENTRY_SAMPLE_RATE } from '@core/env';
import { AppMetricsModule } from '@platform/app-metrics';
import { crashReports } from '@platform/crash-reports';
import { network } from '@platform/network';
import { PerformanceMonitor } from '@platform/performance-monitor';
import { registerRootComponent } from 'expo';
import type { ComponentType } from 'react';
import { initHandleErrors } from './initHandleErrors';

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

/** What happens while the phone is offline is not reported, and not kept for later either. */
function installSentry() {
  crashReports.init({
    dsn: SENTRY_DSN,
    environment: BUILD_PROFILE,
    sampleRate: SENTRY_SAMPLE_RATE,
    maySend: async () => (await network.state()).isInternetReachable === true,
  });
}
