export const moreTexts = {
  'menu.account': 'Account',
  'menu.billing': 'Billing and receipts',
  'menu.buy_credits': 'Buy ad credits',
  'menu.credit_report': 'Credit usage',
  'menu.edit_profile': 'Edit profile',
  'menu.help': 'Help',
  'menu.language': 'Language',
  'menu.log_out': 'Log out',
  'menu.log_out_description': 'You will need your password to log in again.',
  'menu.log_out_title': 'Log out?',
  'menu.notification_settings': 'Notification settings',
  'menu.notifications': 'Notifications',
};
