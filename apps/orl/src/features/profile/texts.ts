export const profileTexts = {
  logout: 'Log out',
  logout_confirmation: 'Do you want to log out?',
  logout_uploading: 'Files are still being uploaded, and some may not arrive. Log out now?',
};

type ProfileTexts = typeof profileTexts;
declare module '@orl/base/texts/t' {
  interface Texts extends ProfileTexts {}
}
