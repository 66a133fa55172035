import { Config } from '@core/env';
import { ListingStatusCodes } from '@vd/base/constants/listingCodes';
import { Countries } from '@vd/base/constants/markets';
import type { ListingDocument } from './ListingDocument';

/** Nothing is missing but nothing itself, and texts and lists without content. A number never is. */
export function isEmpty(value: unknown) {
  if (value === null || value === undefined) return true;
  if (typeof value === 'string') return value === '';
  return typeof value === 'object' && Object.keys(value).length === 0;
}

export const isActive = ({ id, statusCode }: ListingDocument) =>
  !isEmpty(id) && statusCode === ListingStatusCodes.Active;

/** The listing was active once. */
export const wasActive = ({ statusCode }: ListingDocument) =>
  !!statusCode && ListingStatusCodes.Past.split(',').includes(statusCode);

/** Publishing brings it to the top again, at the price for that. Others are activated. */
export const isReposted = (listing: ListingDocument) =>
  listing.statusCode === ListingStatusCodes.Active ||
  (Config.COUNTRY === Countries.My && wasActive(listing));

export const isExistingProperty = ({ property }: ListingDocument) => !isEmpty(property?.id);

export const hasPropertyType = ({ property }: ListingDocument) => !isEmpty(property?.typeCode);

/** The agent has entered the property by hand. One that is merely missing is no such property. */
export const isPropertyNull = ({ property }: ListingDocument) => property?.id === null;

export const newPropertyNoPropertyTypeSelected = (listing: ListingDocument) =>
  !isExistingProperty(listing) &&
  typeof listing.property?.name === 'string' &&
  !hasPropertyType(listing);

export const newPropertyPropertyTypeSelected = (listing: ListingDocument) =>
  isPropertyNull(listing) && hasPropertyType(listing);
