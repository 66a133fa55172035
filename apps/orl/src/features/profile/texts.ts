export const profileTexts = {
  logout: 'Log out',
  logout_confirmation: 'Do you want to log out?',
};

type ProfileTexts = typeof profileTexts;
declare module '@orl/base/texts/t' {
  interface Texts extends ProfileTexts {}
}
