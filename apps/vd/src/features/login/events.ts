export const OTHERS_AUTO_LOGOUT = 'others_auto_logout';
