export { crashReporter } from './crashReporter';
export {
  type CrashReportSettings,
  crashReports,
  type ReportedUser,
  type ReportScope,
} from './crashReports';
