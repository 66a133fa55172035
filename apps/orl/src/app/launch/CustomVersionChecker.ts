import { fetchConfiguration } from '@orl/app/launch/remoteConfiguration';
import { Application } from '@orl/base/application/Application';
import { Platform } from 'react-native';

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

/**
 * 1 when the first version is the higher one, -1 when it is the lower one, 0 when they are equal. With
 * `zeroExtend`, "3.9" is as high as "3.9.0".
 */
export function versionCompare(one: string, other: string, { zeroExtend = false } = {}) {
  const parts = one.split('.').map(Number);
  const otherParts = other.split('.').map(Number);
  const missing = zeroExtend ? 0 : -1;
  for (const index of parts.length > otherParts.length ? parts.keys() : otherParts.keys()) {
    const difference = (parts[index] ?? missing) - (otherParts[index] ?? missing);
    if (difference !== 0) return Math.sign(difference);
  }
  return 0;
}
