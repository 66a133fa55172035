import type { ValueOf } from '@vd/base/constants/ValueOf';

/** Why nobody was logged in; `message` is the service's own. */
export interface LoginError {
  name?: string;
  message?: string;
  failedLoginAttemptInfo?: { failedCount?: number };
}

// Names of login errors.
export const UNSUPPORTED_ACCOUNT_TYPE = 'unsupported_account_type';
export const USER_IS_NOT_AN_AGENT = 'user_is_not_an_agent';
export const INVALID_USER_CREDENTIAL = 'invalid_user_credential';
export const PROFILE_LOAD_FAILED = 'profile load failed';

/** What the service for one-time passwords answers. */
export const OtpStatus = {
  Expired: 'EXPIRED',
  Error: 'ERROR',
  Unauthorised: 'UNAUTHORISED',
  Success: 'SUCCESS',
  ErrRateLimit: 'ERR_RATE_LIMIT',
} as const;
export type OtpStatus = ValueOf<typeof OtpStatus>;
