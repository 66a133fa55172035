import * as Updates from 'expo-updates';

/** Bundle updates over the air. */
export const updates = {
  isEnabled: Updates.isEnabled,
  /** The running update; null for the bundle that came with the app. */
  updateId: Updates.updateId,
  isEmbeddedLaunch: Updates.isEmbeddedLaunch,

  async check(): Promise<{ isAvailable: boolean }> {
    return Updates.checkForUpdateAsync();
  },

  async download() {
    await Updates.fetchUpdateAsync();
  },

  /** Ends this run of the app and starts the downloaded bundle. */
  reload: () => Updates.reloadAsync(),
};
