import {
  BadgeVerifiedAwardFill,
  ClockOutline,
  ErrorWarningAlertOutline,
  type TesselIcon,
} from '@tessel/icons';
import type { VerifiedListingStatus } from '@vd/domain/verification/status/VerifiedListingStatus';

interface StatusInfo {
  /** The colours of the badge. */
  type: 'success' | 'warning' | 'error';
  icon: TesselIcon;
  /** What happened, or will, on the date that the status refers to; the end of a text's key. */
  timeline?: 'valid_until' | 'expired_on' | 'rejected_on' | 'removed_on' | 'submitted_on';
}

const award = { type: 'success', icon: BadgeVerifiedAwardFill } as const;
const waiting = { type: 'warning', icon: ClockOutline } as const;
const refused = { type: 'error', icon: ErrorWarningAlertOutline } as const;

export const vlStatusInfoConfig: Record<VerifiedListingStatus, StatusInfo> = {
  eligible: award,
  verified: { ...award, timeline: 'valid_until' },
  expiringSoon: { ...waiting, timeline: 'valid_until' },
  inReview: { ...waiting, timeline: 'submitted_on' },
  renew: { ...waiting, timeline: 'submitted_on' },
  notEligible: refused,
  rejected: { ...refused, timeline: 'rejected_on' },
  removed: { ...refused, timeline: 'removed_on' },
  expired: { ...refused, timeline: 'expired_on' },
  extensionRejected: { ...refused, timeline: 'valid_until' },
};
