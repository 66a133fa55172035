import type { ValueOf } from '@vd/base/constants/ValueOf';
import type { ManagedListing } from '@vd/domain/listing/ManagedListing';
import { isVLExpiringSoon } from './expiry';

/** How the verification of a listing stands. */
export const VerifiedListingStatus = {
  Eligible: 'eligible',
  NotEligible: 'notEligible',
  InReview: 'inReview',
  Verified: 'verified',
  Rejected: 'rejected',
  Removed: 'removed',
  Expired: 'expired',
  Renew: 'renew',
  ExtensionRejected: 'extensionRejected',
  ExpiringSoon: 'expiringSoon',
} as const;
export type VerifiedListingStatus = ValueOf<typeof VerifiedListingStatus>;

const Status = VerifiedListingStatus;

/** By the words of the services. */
const statuses = new Map<string | undefined, VerifiedListingStatus>([
  ['eligible', Status.Eligible],
  ['ineligible', Status.NotEligible],
  ['pending', Status.InReview],
  ['verified', Status.Verified],
  ['approved', Status.Verified],
  ['rejected', Status.Rejected],
  ['removed', Status.Removed],
  ['expired', Status.Expired],
  ['renew', Status.Renew],
  ['extension_rejected', Status.ExtensionRejected],
]);

/** Nothing for a listing that is not to be verified. */
export function getVLStatus(listing: ManagedListing | undefined) {
  const status = statuses.get(listing?.verificationStatus);
  const { verificationExpiryDate, isVerified } = listing ?? {};
  if (status === Status.Verified && isVLExpiringSoon(verificationExpiryDate)) {
    return Status.ExpiringSoon;
  }
  // What was never verified can't be renewed: this is its first review.
  return status === Status.Renew && !isVerified ? Status.InReview : status;
}
