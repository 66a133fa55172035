import { BUILD_PROFILE, SENTRY_DSN, SENTRY_SAMPLE_RATE } from '@core/env';
import { crashReports } from '@platform/crash-reports';
import { network } from '@platform/network';

/** What happens while the phone is offline is not reported, and not kept for later either. */
export function installSentry() {
  crashReports.init({
    dsn: SENTRY_DSN,
    environment: BUILD_PROFILE,
    sampleRate: SENTRY_SAMPLE_RATE,
    maySend: async () => (await network.state()).isInternetReachable === true,
  });
}
