export const profileTexts = {
  logout: 'Log out',
  logout_confirmation: 'Do you want to log out?',
};
