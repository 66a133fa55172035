import { permissions } from '@platform/permissions';

export const Notification = {
  isNotificationPermissionGranted: permissions.areNotificationsGranted,
  requestPermission: permissions.requestNotifications,
};
