export { WarningBulk, type WarningBulkProps } from './WarningBulk';
