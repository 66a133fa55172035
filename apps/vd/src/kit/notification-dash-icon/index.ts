export { NotificationDashIcon, type NotificationDashIconProps } from './NotificationDashIcon';
