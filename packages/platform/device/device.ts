import { applicationName, nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import { modelName, osVersion, platformApiLevel } from 'expo-device';

/** Facts that do not change while the app runs. */
export const device = {
  appName: applicationName ?? '',
  appVersion: nativeApplicationVersion ?? '',
  appBuild: nativeBuildVersion ?? '',
  osVersion: osVersion ?? '',
  model: modelName ?? '',
  /** Android's number for its interfaces; 0 elsewhere. */
  apiLevel: platformApiLevel ?? 0,
};
