import type { ValueOf } from '@vd/base/constants/ValueOf';

/** What an agent can say of an active listing. */
export const AvailabilityActionTypes = {
  Available: 'available',
  InOffer: 'in_offer',
  /** Sold or rented. */
  Completed: 'completed',
} as const;
export type AvailabilityActionTypes = ValueOf<typeof AvailabilityActionTypes>;
