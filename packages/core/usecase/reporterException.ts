/*
 * Passes an exception and its optional context on to the crash reports unchanged.
 */
import { crashReports } from '@platform/crash-reports';

export type ReportException = (exception: unknown, context?: Record<string, unknown>) => void;

export const reporterException: ReportException = (exception, context) =>
  crashReports.capture(exception, context);
