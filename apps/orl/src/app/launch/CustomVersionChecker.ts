import { Application } from '@orl/base/application/Application';
import { Platform } from 'react-native';
import { fetchConfiguration } from './remoteConfiguration';
import { versionCompare } from './versionCompare';

export const CustomVersionChecker = {
  /** Set by developers who want to go on with an old build. */
  skipped: false,

  /**
   * Whether this version of the app no longer works. One that cannot find out does. The document speaks of
   * Android alone: the App Store may not have that version yet.
   */
  async unsupported() {
    if (CustomVersionChecker.skipped || Platform.OS === 'ios') return false;
    try {
      const { ok, document } = await fetchConfiguration();
      return (
        ok && versionCompare(document.android, Application.version, { zeroExtend: true }) === 1
      );
    } catch {
      return false;
    }
  },
};
