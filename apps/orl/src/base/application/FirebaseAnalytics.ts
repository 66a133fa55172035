import { firebaseAnalytics } from '@platform/firebase-analytics';

export const FirebaseAnalytics = {
  /** Nobody waits for it, or hears of a failure. */
  logEvent(name: string, parameters: Record<string, unknown>) {
    firebaseAnalytics.logEvent(name, parameters).catch(() => {});
  },
};
