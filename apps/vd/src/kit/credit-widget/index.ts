export { CreditStatusChip } from './CreditStatusChip';
export { CreditWidget, type CreditWidgetProps } from './CreditWidget';
export {
  createCreditWidgetConfig,
  formatCrestCredits,
  formatNumber,
} from './createCreditWidgetConfig';
