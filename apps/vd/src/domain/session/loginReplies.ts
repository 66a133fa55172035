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

export interface OtpReply {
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

/** A refresh may answer without the names of the user. */
export function withNames(
  session: Session,
  { email, firstName, lastName, fullName }: User,
): Session {
  if (session.user.email) return session;
  return { ...session, user: { ...session.user, email, firstName, lastName, fullName } };
}
