import type { ListingCreationEntity } from '@core/local-database';
import { sanitizeFloor } from './sanitizeFloor';

/** What the price insights are asked about. */
export const priceInsightQuestion = (draft: ListingCreationEntity) => ({
  floor: sanitizeFloor(draft.locationAddressFloor),
  floorArea: draft.unitDetailsFloorSizeValue,
  listingType: draft.listingTypeCode,
  postCode: draft.postalCode,
  propertyType: draft.propertySubType,
  unit: draft.locationAddressUnit,
});

/** Whether the figures that a draft keeps are still those of its unit. */
export const hasOwnInsights = (draft: ListingCreationEntity) =>
  Boolean(draft.priceInsightListingPrice) &&
  draft.priceInsightQuestion === JSON.stringify(priceInsightQuestion(draft));
