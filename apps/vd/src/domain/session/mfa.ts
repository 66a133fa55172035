import type { ValueOf } from '@vd/base/constants/ValueOf';
import type { FormatMessage } from '@vd/base/utilities/text/FormatMessage';
import type { LoginError } from './loginErrors';

/** How the code of the second factor reaches the agent. */
export const MfaMode = { Sms: 'sms', Email: 'email', WhatsApp: 'whatsapp' } as const;
export type MfaMode = ValueOf<typeof MfaMode>;

export const convertToMinutesSeconds = (seconds: number) =>
  `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;

const modes: readonly string[] = Object.values(MfaMode);

/** What a text calls the way by which the code comes. */
export const getMfaModeText = (formatMessage: FormatMessage, mode: string) =>
  (modes.includes(mode) && formatMessage({ id: `mfa.${mode}_text` })) || mode;

const MAX_LOGIN_ATTEMPTS = 5;

/** Names of errors of the login service. */
const MfaOauthErrorType = {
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

const mask = '****';

export function maskPhoneNumber(number?: string | null) {
  if (!number) return '';
  return number.length <= mask.length ? number : mask + number.slice(-mask.length);
}

/** j****@m****.example for j.doe@mail.example.com */
export function maskEmail(email?: string | null) {
  if (!email) return '';
  const [name = '', domain = ''] = email.split('@');
  const [host = '', suffix = ''] = domain.split('.');
  return `${name.charAt(0)}${mask}@${host.charAt(0)}${mask}.${suffix}`;
}
