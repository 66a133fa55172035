export const EDIT_PROFILE = 'EditProfile';
export const EDIT_PROFILE_SUMMARY = 'EditProfileSummary';
export const EDIT_STREET_ADDRESS = 'EditStreetAddress';
export const ACCOUNT_SETTINGS = 'AccountSettings';
export const EMAIL_PREFERENCES = 'EmailPreferences';
