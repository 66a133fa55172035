import { crashReporter } from '@platform/crash-reports';

/** Tells the crash reporter of errors that the app has handled, and who had them. */
export const errorReporter = {
  reportHandledException: crashReporter.captureException,
  setUser: crashReporter.setUser,
};
