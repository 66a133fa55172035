export { crashReports } from './crashReports';
