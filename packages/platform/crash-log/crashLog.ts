import { isFirebaseOn } from '@platform/firebase';

type Library = typeof import('@react-native-firebase/crashlytics');

const library = (): Library => require('@react-native-firebase/crashlytics');

/** The log that is kept beside crashes. */
export const crashLog = {
  /** A line that later errors carry with them. */
  write(line: string) {
    if (isFirebaseOn) library().log(library().getCrashlytics(), line);
  },

  /** An error that did not end the app. */
  recordError(error: Error) {
    if (isFirebaseOn) library().recordError(library().getCrashlytics(), error);
  },
};
