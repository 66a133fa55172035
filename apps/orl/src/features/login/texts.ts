/**
 * Holds the English texts of the login screens and makes their keys known to the type checker. The
 * type taken from this object is merged into `Texts`, so a key added here needs no second
 * declaration.
 */
export const loginTexts = {
  login_text: 'Log in',
  landing_subtitle: 'Your listings, leads and insights in one place',
  email_label: 'Email',
  password_label: 'Password',
  email_field_required: 'Please enter your email address.',
  email_invalid_message: 'Please enter a valid email address.',
  password_field_required: 'Please enter your password.',
  invalid_credentials_message: 'The email address or the password is wrong.',
  login_offline: 'There is no network. Please try again once you are online.',
  login_unavailable: 'This build of the app cannot log in.',

  forgot_your_password: 'Forgot your password?',
  reset_password_description:
    'Enter the email address of your account, and we will send you a link to choose a new password.',
  reset_password_submit: 'Send the link',
  reset_password_back: 'Back to login',
  reset_password_sent_title: 'Check your email',
  reset_password_sent_description: 'We have sent you a link to choose a new password.',
  reset_password_error: 'There is no account with this email address.',

  account_verification: 'Verify your account',
  description_unverified:
    'Your email address is not verified yet. Would you like to verify your account now?',
  yes_proceed: 'Yes, go on',

  pics_text: 'Personal data and terms of use',
  term_and_privacy_text_start: 'By using this app you agree to our ',
  term_and_privacy_text_end: '.',
  term_of_use_link_text: 'Terms of Use',
  privacy_policy_link_text: 'Privacy Policy',
};

/**
 * Derived from the object, so a renamed or removed key changes the type with it.
 */
type LoginTexts = typeof loginTexts;
/**
 * This merges types and has no effect at run time; the strings themselves have to reach `t` by
 * another way. The interface is empty because it inherits its keys.
 */
declare module '@orl/base/texts/t' {
  interface Texts extends LoginTexts {}
}
