import { crashLog } from '@platform/crash-log';

export function initHandleErrors() {
  // An error of a script from elsewhere comes as its message alone.
  addEventListener('error', ({ error, message }) => {
    crashLog.recordError(error ?? new Error(message));
  });
}
