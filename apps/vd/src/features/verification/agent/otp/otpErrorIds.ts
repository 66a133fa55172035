import type { OtpStatus } from '@vd/state/session/loginErrors';

const texts = 'agent_verification_modal.otp_step.error';
type Texts = Record<OtpStatus, string | undefined>;

/** The keys of what agents read when a code was not sent, or was not the right one. */
export const otpErrorIds: Record<'sending' | 'checking', Texts> = {
  sending: {
    SUCCESS: undefined,
    ERROR: `${texts}.not_sent`,
    EXPIRED: `${texts}.not_sent`,
    UNAUTHORISED: `${texts}.not_sent`,
    ERR_RATE_LIMIT: `${texts}.too_often`,
  },
  checking: {
    SUCCESS: undefined,
    ERROR: `${texts}.not_checked`,
    EXPIRED: `${texts}.expired`,
    UNAUTHORISED: `${texts}.wrong`,
    ERR_RATE_LIMIT: `${texts}.too_often`,
  },
};
