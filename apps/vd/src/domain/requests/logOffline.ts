import { LogLevel } from '@vd/base/constants/logLevels';
import { NO_INTERNET_ERROR } from '@vd/base/constants/requests';
import { Logger } from '@vd/base/logging/Logger';

/** For the few operations that leave a trace even when the phone was merely offline. */
export const logOffline = (task: string) =>
  Logger.log(LogLevel.Error, task, '', '', '', `Error while ${task}`, NO_INTERNET_ERROR);
