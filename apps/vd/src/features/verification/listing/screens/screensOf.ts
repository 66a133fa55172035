import type { VerifiedListingStatus } from '@vd/domain/verification/status/VerifiedListingStatus';
import type { VLRoutes } from './VLRoutes';

/** The screens that each status has. The first one opens. */
export const screensOf: Record<VerifiedListingStatus, (keyof VLRoutes)[]> = {
  eligible: ['Introduction', 'Verification'],
  inReview: ['Detail'],
  verified: ['Detail'],
  rejected: ['Detail', 'Verification'],
  expired: ['Detail', 'Verification'],
  removed: ['Detail', 'Verification'],
  expiringSoon: ['Detail', 'Verification'],
  notEligible: ['Detail'],
  renew: ['Detail'],
  extensionRejected: ['Detail', 'Verification'],
};
