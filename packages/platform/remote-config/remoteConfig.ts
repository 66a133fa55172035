import { isFirebaseOn } from '@platform/firebase';

type Library = typeof import('@react-native-firebase/remote-config');

const library = (): Library => require('@react-native-firebase/remote-config');
const value = (key: string) =>
  isFirebaseOn ? library().getValue(library().getRemoteConfig(), key) : undefined;

/** Values that the operator sets for all installed apps. What was never delivered is empty. */
export const remoteConfig = {
  /** Milliseconds during which a fetched answer is not asked for again. */
  async setMinimumFetchInterval(interval: number) {
    if (!isFirebaseOn) return;
    const config = library().getRemoteConfig();
    // The library takes a new record only; it hands out a copy.
    config.settings = { ...config.settings, minimumFetchIntervalMillis: interval };
  },

  async fetchAndActivate() {
    if (isFirebaseOn) await library().fetchAndActivate(library().getRemoteConfig());
  },

  text: (key: string) => value(key)?.asString() ?? '',
  flag: (key: string) => value(key)?.asBoolean() ?? false,
  number: (key: string) => value(key)?.asNumber() ?? 0,
};
