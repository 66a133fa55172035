import { ListingStatusCodes } from '@vd/shell/constants/listingCodes';
import type { ListingDocument } from './ListingDocument';

/** Nothing is missing but nothing itself, and texts and lists without content. A number never is. */
export function isEmpty(value: unknown) {
  if (value === null || value === undefined) return true;
  if (typeof value === 'string') return value === '';
  return typeof value === 'object' && Object.keys(value).length === 0;
}

export const isActive = ({ id, statusCode }: ListingDocument) =>
  !isEmpty(id) && statusCode === ListingStatusCodes.Active;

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
