export const NOTIFICATION_OPT_IN_REMINDER_APP_LAUNCHED =
  'notification_opt_in_reminder_app_launched';
export const NOTIFICATION_OPT_IN_REMINDER_IMPRESSION = 'notification_opt_in_reminder_impression';
export const NOTIFICATION_OPT_IN_REMINDER_OPEN_SETTING =
  'notification_opt_in_reminder_open_setting';
export const NOTIFICATION_OPT_IN_REMINDER_CLOSE = 'notification_opt_in_reminder_close';
