export { NotificationCenterTooltip } from './NotificationCenterTooltip';
