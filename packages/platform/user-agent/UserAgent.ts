import { applicationName, nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import { modelName, osName, osVersion } from 'expo-device';

const app = `${applicationName}/${nativeApplicationVersion}`;

/** Names the app and the phone to the services, as in "Deskora/1.2.0 (34; Android 16; Pixel 9)". */
export const UserAgent = `${app} (${nativeBuildVersion}; ${osName} ${osVersion}; ${modelName})`
  // Makers give their phones names that no header may hold.
  .replace(/[^ -~]/g, '');
