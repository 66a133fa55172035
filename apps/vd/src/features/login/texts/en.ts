export const loginTexts = {
  'login.call_us': 'Call us',
  'login.change_language': 'Change language',
  'login.check_your_email': 'Check your email for a link to reset your password.',
  'login.email_address': 'Email address',
  'login.enter_email':
    'Enter the email address of your account. We will send you a link to reset your password.',
  'login.error_email_notregistered': 'This email address is not registered.',
  'login.maintain_quality':
    'We want to give you the best service. Get in touch if something does not work as it should.',
  'login.message_us': 'Message us',
  'login.monday_to_friday': 'Monday to Friday',
  'login.network_unavailable': 'You are offline. Check your internet connection.',
  'login.reset_password': 'Reset password',
  'login.support_operating_hours': 'Support hours',
  'login.thank_you': 'Thank you for your message. We will get back to you soon.',
  'login.time_to_update': 'Time to update',
  'login.unsupported_account_type':
    "This type of account can't be used in the app. Please log in on our website.",
  'login.update_app': 'Update app',
  'login.update_to_latest': 'Please update to the latest version to go on using the app.',
  'mfa.email_text': 'email',
  'mfa.sms_text': 'SMS',
  'mfa.whatsapp_text': 'WhatsApp',
  'mfa.error_message.ACCOUNT_LOCKOUT':
    'Wrong code. You have {attempts} attempts left before your account is locked.',
  'mfa.error_message.INVALID_GRANT': 'Wrong code. Please check it and try again.',
  'mfa.error_message.OTP_EXPIRED': 'This code has expired. Please request a new one.',
  'mfa.error_message.RATE_LIMIT':
    'You have asked for too many codes. Please wait a while and try again.',
};
