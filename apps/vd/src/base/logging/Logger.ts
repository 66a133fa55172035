import { crashLog } from '@platform/crash-log';
import { LogLevel, SEND_TO_CRASHLYTICS } from '@vd/base/constants/logLevels';
import { describeError } from './describeError';
import { toSafeJson } from './toSafeJson';

/** Logs what happened. The levels of SEND_TO_CRASHLYTICS reach the crash log, others go nowhere. */
export const Logger = {
  log(
    level: LogLevel,
    action?: string,
    message?: string,
    requestInfo?: unknown,
    responseInfo?: unknown,
    log?: string,
    originalError?: unknown,
  ) {
    if (!SEND_TO_CRASHLYTICS.includes(level)) return;
    const record = {
      Action: action,
      'Request Info': requestInfo,
      'Response Info': responseInfo,
      message,
      log,
      originalError: describeError(originalError),
    };

    if (log) crashLog.write(log);
    if (originalError) crashLog.write(String(originalError));
    crashLog.recordError(new Error(`${level}: ${toSafeJson(record)}`));
  },

  logError(action: string, message?: string, requestInfo?: unknown) {
    this.log(LogLevel.Error, action, message, requestInfo);
  },

  logWarn(action: string, message?: string, requestInfo?: unknown) {
    this.log(LogLevel.Warn, action, message, requestInfo);
  },

  logInfo(action: string, message?: string, requestInfo?: unknown) {
    this.log(LogLevel.Info, action, message, requestInfo);
  },

  logDebug(action: string, message?: string, requestInfo?: unknown) {
    this.log(LogLevel.Debug, action, message, requestInfo);
  },
};
