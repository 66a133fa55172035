import { Platform } from 'react-native';
import type { Permission, PermissionStatus, RationaleObject } from 'react-native-permissions';

export type Permitted = 'camera' | 'library' | 'tracking';

/** What this phone asks the agent for. */
const asked = Platform.select<Partial<Record<Permitted, Permission>>>({
  ios: {
    camera: 'ios.permission.CAMERA',
    library: 'ios.permission.PHOTO_LIBRARY',
  },
  default: { camera: 'android.permission.CAMERA' },
});

const library = (): typeof import('react-native-permissions') =>
  require('react-native-permissions');

/** What the agent lets the app use. "unavailable": this phone does not ask for it. */
export const permissions = {
  async check(kind: Permitted): Promise<PermissionStatus> {
    const permission = asked[kind];
    return permission ? library().check(permission) : 'unavailable';
  },

  /** Asks the agent where that is still possible. Android shows the reason with its question. */
  async request(kind: Permitted, reason?: RationaleObject): Promise<PermissionStatus> {
    const permission = asked[kind];
    return permission ? library().request(permission, reason) : 'unavailable';
  },

  async areNotificationsGranted() {
    return (await library().checkNotifications()).status === 'granted';
  },

  /** Asks the agent where that is still possible; tells whether the app may notify. */
  async requestNotifications() {
    return (await library().requestNotifications()).status === 'granted';
  },

  /** Where the agent let the app see some photos only: lets them choose others (iOS). */
  async chooseVisiblePhotos() {
    await library().openPhotoPicker();
  },
};
