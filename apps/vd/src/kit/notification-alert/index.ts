export {
  ArrowDirection,
  NotificationAlert,
  type NotificationAlertProps,
} from './NotificationAlert';
