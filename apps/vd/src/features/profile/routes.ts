export const EDIT_PROFILE = 'EditProfile';
export const EDIT_PROFILE_SUMMARY = 'EditProfileSummary';
export const EDIT_STREET_ADDRESS = 'EditStreetAddress';
export const ACCOUNT_SETTINGS = 'AccountSettings';
