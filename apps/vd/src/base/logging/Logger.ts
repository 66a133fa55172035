import { crashLog } from '@platform/crash-log';
import { LogLevel, SEND_TO_CRASHLYTICS } from '@vd/base/constants/logLevels';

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

/** What a log may say of an error: a failed request holds headers, tokens and bodies besides. */
export const describeError = (error: unknown) => {
  if (typeof error !== 'object' || error === null) return error;
  const { name, message, code, response } = error as {
    name?: unknown;
    message?: unknown;
    code?: unknown;
    response?: { status?: unknown };
  };
  return { name, message, code, status: response?.status };
};

const secrets = /authorization|headers|password|secret|token/i;

const withoutSecrets = (key: string, value: unknown) => {
  if (secrets.test(key)) return undefined;
  return value instanceof Error ? describeError(value) : value;
};

const toJson = (value: unknown): string | undefined => {
  try {
    return JSON.stringify(value, withoutSecrets);
  } catch {
    return JSON.stringify(String(value)); // a value that holds itself, for one
  }
};

/** The record as JSON, member by member, so that one that has no JSON form does not lose the others. */
export const toSafeJson = (record: Record<string, unknown>) => {
  const members = Object.entries(record).flatMap(([name, value]) => {
    const json = toJson(value);
    return json === undefined ? [] : `${JSON.stringify(name)}:${json}`;
  });
  return `{${members.join()}}`;
};
