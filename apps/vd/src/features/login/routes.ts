export const LOGIN_STACK = 'LoginStack';
export const MESSAGE_US = 'MessageUs';
