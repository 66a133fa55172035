import { authUrl } from '@vd/base/endpoints/urls';
import { logFailure } from '@vd/base/logging/logFailure';
import { RequestFailure } from '@vd/base/network/failures';
import { NetworkService, type WholeReply } from '@vd/base/network/NetworkService';
import type { LoginError, OtpStatus } from './loginErrors';
import type { MfaMode } from './mfa';
import type { Session, User } from './Session';

export interface Credentials {
  username: string;
  password: string;
  grant_type: 'password';
  scope?: string;
}

/** What a code sent in each way is answered with, and where it goes. */
export type Challenge = LoginError &
  Partial<Record<MfaMode, { token: string; recipient?: string }>>;

/** A session, or what stands in its way. */
export type LoginReply = Partial<Session> & { errors?: Challenge[] };

interface OtpReply {
  status: OtpStatus;
  otp_id?: string;
  error?: unknown;
}

export const MFA_REQUIRED = 'MFA_REQUIRED';

export type OnFailure = (error?: LoginError) => void;

export interface Verification {
  otp: string;
  mfaType: MfaMode;
  successCallback?: () => void;
  failureCallback?: OnFailure;
  /** The code was right, but the app does not serve the account. */
  postAuthErrorCallback?: OnFailure;
}

export const isSession = (reply: LoginReply): reply is Session =>
  Boolean(reply.accessToken && reply.refreshToken && reply.user);

/** What a refresh has brought. It may leave out the user, or the names of the user. */
export function renewedSession(reply: LoginReply, known: User) {
  const { email, firstName, lastName, fullName } = known;
  const named = { ...known, ...reply.user, email, firstName, lastName, fullName };
  const session = { ...reply, user: reply.user?.email ? reply.user : named };
  if (isSession(session)) return session;
  const refusal = reply.errors && { status: 401, data: reply };
  throw new RequestFailure('The reply is no session.', refusal);
}

/** Its callers show a failure themselves. */
export async function askForOtp(locale: string, path: string, data: object) {
  const config = { includeHttpResponse: true };
  try {
    const origin = authUrl(locale);
    return await NetworkService.post<WholeReply<OtpReply>>(path, { data }, config, origin, '');
  } catch (failure) {
    logFailure('sending otp', failure);
    throw failure;
  }
}
