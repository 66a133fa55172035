import { isFirebaseOn } from '@platform/firebase';

type Library = typeof import('@react-native-firebase/analytics');

export const firebaseAnalytics = {
  async logEvent(name: string, parameters: Record<string, unknown> = {}) {
    if (!isFirebaseOn) return;
    const { getAnalytics, logEvent }: Library = require('@react-native-firebase/analytics');
    await logEvent(getAnalytics(), name, parameters);
  },
};
