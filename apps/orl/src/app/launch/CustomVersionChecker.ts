import { Application } from '@orl/base/application/Application';
import { fetchConfiguration } from './remoteConfiguration';
import { versionCompare } from './versionCompare';

export const CustomVersionChecker = {
  /** Set by developers who want to go on with an old build. */
  skipped: false,

  /** Whether this version of the app no longer works. One that cannot find out does. */
  async unsupported() {
    if (CustomVersionChecker.skipped) return false;
    try {
      const reply = await fetchConfiguration();
      if (!reply.ok) return false;
      const { android } = await reply.json();
      return versionCompare(android, Application.version, { zeroExtend: true }) === 1;
    } catch {
      return false;
    }
  },
};
