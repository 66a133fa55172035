import { AppMetricsModule } from '@platform/app-metrics';
import { crashReporter } from '@platform/crash-reports';
import { recordTrace } from '@platform/performance-monitor';
import { useAnalytics } from '@vd/domain/analytics/useAnalytics';
import { useStore } from '@vd/domain/useStore';
import { useEffect, useEffectEvent } from 'react';

/** Sends how the app started, once for every login. The caller observes the stores. */
export function useStartMetrics() {
  const { appState } = useStore();
  const { traceAppLoad } = useAnalytics();
  const { wasMetricsSubmitted } = appState;

  const submit = useEffectEvent(async () => {
    await recordTrace('jsSplashDismiss');
    traceAppLoad.sendAnalytics('AppLoad', { metrics: await AppMetricsModule.getMetrics() });
    appState.submitMetrics();
  });

  useEffect(() => {
    if (!wasMetricsSubmitted) submit().catch((error) => crashReporter.captureException(error));
  }, [wasMetricsSubmitted]);
}
