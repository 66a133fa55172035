export const texts = {
  'notifications.none': "You're all caught up!",
  'notifications.mark_read': 'Mark as read',
  'notifications.delete': 'Delete notification',
  'notifications.swipe.read': 'Read',
  'notifications.swipe.delete': 'Delete',
  'notifications.guide.read': 'Swipe right to mark as read.',
  'notifications.guide.delete': 'Swipe left to delete notification.',
  'notifications.unread': 'Unread',
  'notifications.age.seconds': '{count}s',
  'notifications.age.minutes': '{count}m',
  'notifications.age.hours': '{count}h',
  'notifications.age.days': '{count}d',
};
