import { injects } from '@core/injection';
import { crashReports } from '@platform/crash-reports';
import { updates } from '@platform/updates';
import { AppInitializer } from './AppInitializer';

/** Says in every crash report which bundle was running. */
export class SentryInitializer extends AppInitializer {
  async execute() {
    crashReports.setTags({
      'expo-update-id': updates.updateId ?? undefined,
      'expo-is-embedded-update': updates.isEmbeddedLaunch,
    });
  }

  onError() {}
}
injects(SentryInitializer);
