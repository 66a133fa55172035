export { convertToMinutesSeconds } from './convertToMinutesSeconds';
export { getMfaModeText } from './getMfaModeText';
export { getVerifyMfaError, MAX_LOGIN_ATTEMPTS, MfaOauthErrorType } from './getVerifyMfaError';
export { MfaMode } from './MfaMode';
export { maskEmail, maskPhoneNumber } from './masks';
