import type { DenialReasonType, ListingStatus, Marketplace } from './codes';

/** An ad product that a portal offers for a listing. */
export interface OfferingProduct {
  brand: Marketplace;
  /** A `CurrencyTypeCode`, or a credit of the older products. */
  currencyTypeCode: string;
  /** The status on that portal; none where the listing cannot be posted. */
  listingStatusCode?: ListingStatus;
  cost?: number;
  denialReasons?: DenialReasonType[];
  canConsume: boolean;
  /** In days. */
  productDuration: number;
  remaining?: number;
  [detail: string]: unknown;
}
