import { shared } from '../World';
import type { Listing } from './listings';

const day = 24 * 60 * 60_000;

interface Verification {
  verificationStatus?: string;
  /** In days from now. */
  expiresIn?: number;
  comments?: string[];
  missing?: string[];
}

/** One after the other, as the listings come. */
const states: Verification[] = [
  { verificationStatus: 'eligible' },
  { verificationStatus: 'verified', expiresIn: 60 },
  { verificationStatus: 'ineligible', missing: ['MISSING_UNIT_NO', 'MISSING_FLOOR_PLAN'] },
  {},
  {
    verificationStatus: 'rejected',
    comments: ['The agreement is not signed by the owner.', 'The tax bill is of another unit.'],
  },
  { verificationStatus: 'verified', expiresIn: 4 },
  { verificationStatus: 'pending' },
  {},
];

/** What the operator's reviewers know of listings. Only those of Singapore are verified. */
export const reviewsOf = shared((world) => {
  const reviews = new Map<number, Verification>();
  const isOffered = world.settings.COUNTRY === 'sg';
  return {
    get: ({ id, status }: Listing): Verification =>
      reviews.get(id) ??
      (isOffered && status === 'ACT' ? states[id % states.length] : undefined) ??
      {},
    apply: ({ id }: Listing) => reviews.set(id, { verificationStatus: 'pending' }),
  };
});

/** The same as My Listings shows it. */
export const verificationOf = shared((world) => (listing: Listing) => {
  const { verificationStatus, expiresIn } = reviewsOf(world).get(listing);
  if (!verificationStatus) return {};
  return {
    verificationStatus,
    isVerified: verificationStatus === 'verified',
    verificationStatusUpdatedAt: new Date(Date.now() - 2 * day).toISOString(),
    ...(expiresIn && {
      verificationExpiryDate: new Date(Date.now() + (expiresIn + 0.5) * day).toISOString(),
    }),
  };
});
