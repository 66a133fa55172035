import { LogLevel } from '@vd/base/constants/logLevels';
import { NO_INTERNET_ERROR } from '@vd/base/constants/requests';
import { Logger } from './Logger';

/** What a line of a stack trace tells a log: which function failed, if it has a name, and where it stands. */
export const handleErrorStack = (frame = '') => {
  const [, action = '', message = ''] =
    /^\s*(?:at )?(?:async )?(?:([^@(/]+?)(?: \(|@))?(.*?)\)?$/.exec(frame) ?? [];
  return { action, message, request: '', response: '' };
};

/**
 * Logs an operation that failed, such as "fetching leads". To be offline is no failure, and stays
 * out of the log. `callSite` was made by a function that the operation has called.
 */
export const logFailure = (operation: string, error: unknown, callSite = new Error()) => {
  if (error === NO_INTERNET_ERROR) return;
  const [, , caller] = callSite.stack?.split('\n') ?? [];
  const { action, message, request, response } = handleErrorStack(caller);
  Logger.log(LogLevel.Error, action, message, request, response, `Error while ${operation}`, error);
};
