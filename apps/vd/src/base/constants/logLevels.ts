import type { ValueOf } from './ValueOf';

export const LogLevel = { Error: 'error', Warn: 'warn', Info: 'info', Debug: 'debug' } as const;
export type LogLevel = ValueOf<typeof LogLevel>;

/** The levels that reach the crash log. */
export const SEND_TO_CRASHLYTICS: readonly LogLevel[] = [LogLevel.Error, LogLevel.Warn];
