export { IconNotificationAlert } from './IconNotificationAlert';
export { NotificationBellIcon } from './NotificationBellIcon';
export { NotificationIcon } from './NotificationIcon';
