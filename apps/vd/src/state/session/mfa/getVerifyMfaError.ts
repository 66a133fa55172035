import type { FormatMessage } from '@vd/shell/utilities/text';
import type { LoginError } from '../loginErrors';

export const MAX_LOGIN_ATTEMPTS = 5;

/** Names of errors of the login service. */
export const MfaOauthErrorType = {
  OtpExpired: 'OTP_EXPIRED',
  InvalidGrant: 'INVALID_GRANT',
  RateLimit: 'RATE_LIMIT',
  AccountLockout: 'ACCOUNT_LOCKOUT',
} as const;

const names: readonly (string | undefined)[] = Object.values(MfaOauthErrorType);

/** Why the code was refused. */
export function getVerifyMfaError(formatMessage: FormatMessage, error: LoginError = {}) {
  const { name, failedLoginAttemptInfo } = error;
  if (!names.includes(name)) return formatMessage({ id: 'generic.server.error.title' });
  const attempts = MAX_LOGIN_ATTEMPTS - (failedLoginAttemptInfo?.failedCount ?? 0);
  return formatMessage({ id: `mfa.error_message.${name}` }, { attempts });
}
