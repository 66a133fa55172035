import type { ManagedListing } from '../ManagedListing';

/** What a card shows of a listing beyond what the stores read. */
export interface CardListing extends ManagedListing {
  location?: ManagedListing['location'] & { fullAddress?: string };
  /** In seconds. */
  dates?: ManagedListing['dates'] & { created?: { unix: number } };
  /** Whether it is on the Orlenta portal, too. */
  isOrlCrossListed?: boolean;
}

export const isCrossListedListing = ({ isOrlCrossListed }: CardListing) => !!isOrlCrossListed;
