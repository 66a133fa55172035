import { crashLog } from '@platform/crash-log';

/** Keeps errors that nobody catches in the crash log, and leaves them to the handler before. */
export function initHandleErrors() {
  const handle = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    crashLog.recordError(error);
    handle(error, isFatal);
  });
}
