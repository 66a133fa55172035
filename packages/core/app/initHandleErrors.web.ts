import { crashLog } from '@platform/crash-log';

export function initHandleErrors() {
  addEventListener('error', ({ error }) => crashLog.recordError(error));
}
