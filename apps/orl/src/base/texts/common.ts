/** What several features say. */
export const common = {
  ok: 'OK',
  yes: 'Yes',
  no: 'No',
  cancel: 'Cancel',
  confirmation: 'Confirmation',
  update: 'Update',
  and: ' and ',
  all: 'All',
  did: 'DID',
  beta: 'Beta',
  phone: 'Phone',
  whatsApp: 'WhatsApp',
  premium: 'Premium',
  feature: 'Featured',
  leads: 'Leads',
  listings: 'Listings',
  notifications: 'Notifications',
  profile: 'Profile',
  settings: 'Settings',
  view_more: 'View more',
  view_less: 'View less',
  try_again: 'Try again',
  language_code: 'en-GB',
  currency_code: 'RM',

  listing_feedback: 'What could be better about creating listing {{id}}',
  credits_arrived: 'Your new credits have been added to your account.',

  cross_listing_offer: 'Post it on the main portal, too',
  cross_listing_cost: '{{credits}} credits',

  error_title: 'Something went wrong',
  error_title_sorry: 'Sorry',
  error_account_expired: 'Your account has expired. Please renew your subscription.',
  error_logged_out: 'Please log in again.',
  error_maintenance: 'We are carrying out maintenance. Please try again later.',
  error_reason_general: 'Something went wrong. Please try again.',
  generic_error_title: 'This could not be loaded',
  generic_error_description: 'If you are offline, it loads again by itself later.',
  headline_error_racist_words:
    'Race related or other unacceptable words detected. Remove the words to continue.',
  offline_alert_description:
    'Note: The time your listing spends offline will not be reimbursed. Days remaining for an upgrade or standard listing will continue to be consumed.',
  reactivate_expired_alert_description:
    'Please note, if you choose to reactivate this property it will be treated as a new listing.',

  expired_account_title: 'Your account has expired',
  expired_account_description: 'Please contact us to renew your subscription.',

  force_update_title: 'A new version of the app is here. Please update to go on.',
  back: 'Back',

  dashboard: 'Dashboard',
  dashboard_work_hours: 'Working hours',
  subscription_expired_action: 'Hide this message',
  subscription_expired_warning_1: 'Your subscription ended on ',
  subscription_expired_warning_2: '. Renew it to keep your listings online. ',
  grace_after_title: 'Your subscription has ended',
  grace_after_desc: 'Renew your subscription to keep your listings online. ',
  grace_after_update_action: 'Renew now',
  your_account_manager: 'Your account manager',
  get_support: 'Get support',
  sorvik_team: 'Sorvik support team',
  sorvik_work_hours_value: 'Monday to Friday, 9 am to 6 pm',
  subscriptions: 'Subscriptions',
  version_template: 'Version {{version}}',
  kelpio: 'Kelpio',
  market_analytics: 'Market analytics',
  trendwell: 'Trendwell',
  no_whatsApp_call_desc: '(no calls)',
  no_login_permission:
    'Your account has no access to this app. Please contact us if you think it should.',

  listings_v3_onboarding_tooltip_title: 'Your listings, in a new place',
  listings_v3_onboarding_tooltip_description:
    'Create, edit and follow all your listings from this tab.',
};
