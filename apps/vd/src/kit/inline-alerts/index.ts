export { InlineAlerts, type InlineAlertsProps } from './InlineAlerts';
