/*
 * Builds the payload that reports the location step from the listing in the draft.
 */
import { stepEventOf, yesOrNo } from '../../../draft/state';

/** Whether the postal code came with a project or was typed. */
const getPostalCodeType = (isTyped: boolean) => (isTyped ? 'manual' : 'project');

/**
 * Flags go out as yes or no, so an unset mask reads like a refused one. Codes are lower-cased
 * where present, and a missing one stays undefined.
 */
export const locationEventTrackingAtom = stepEventOf('select_location', (listing) => ({
  temp_location: yesOrNo(Boolean(listing.projectIsVerified)),
  approx_location: yesOrNo(Boolean(listing.maskedLocation)),
  location: listing.projectName,
  district: listing.district,
  street: listing.street,
  postal_code_type: getPostalCodeType(!listing.projectIsVerified),
  postal_code: listing.postalCode,
  property_type: listing.propertyType?.toLowerCase(),
  property_subtype: listing.propertySubType?.toLowerCase(),
  tenure: listing.tenure,
  top: listing.completionYear,
}));
