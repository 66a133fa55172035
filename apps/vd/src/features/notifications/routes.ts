export const NOTIFICATION_CENTER = 'NotificationCenter';
