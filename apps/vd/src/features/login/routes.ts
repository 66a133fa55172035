export const LOGIN_STACK = 'LoginStack';
export const LOGIN = 'Login';
export const SECOND_FACTOR = 'SecondFactor';
export const SECOND_FACTOR_CODE = 'SecondFactorCode';
export const FORGOT_PASSWORD = 'ForgotPassword';
export const CUSTOMER_SUPPORT = 'CustomerSupport';
export const MESSAGE_US = 'MessageUs';
