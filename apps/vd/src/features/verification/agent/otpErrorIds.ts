import type { OtpStatus } from '@vd/domain/session/loginErrors';

const text = (id: string) => `agent_verification_modal.otp_step.error.${id}`;
type Texts = Record<OtpStatus, string | undefined>;

/** The keys of what agents read when a code was not sent, or was not the right one. */
export const otpErrorIds: Record<'sending' | 'checking', Texts> = {
  sending: {
    SUCCESS: undefined,
    ERROR: text('not_sent'),
    EXPIRED: text('not_sent'),
    UNAUTHORISED: text('not_sent'),
    ERR_RATE_LIMIT: text('too_often'),
  },
  checking: {
    SUCCESS: undefined,
    ERROR: text('not_checked'),
    EXPIRED: text('expired'),
    UNAUTHORISED: text('wrong'),
    ERR_RATE_LIMIT: text('too_often'),
  },
};
