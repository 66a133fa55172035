import type { ManagedListing } from './ManagedListing';

/** A listing whose place the reference data does not know yet. */
export const isTemporaryListing = ({ property, location }: ManagedListing) =>
  property?.id === null && !location?.postalCode;
