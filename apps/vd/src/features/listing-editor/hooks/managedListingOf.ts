import { ListingStatusCodes } from '@vd/base/constants/listingCodes';
import type { ManagedListing, SingleStatusCode } from '@vd/domain/listing/ManagedListing';
import type { ListingDocument } from '../document/ListingDocument';
import { plainText, propertyTypeOf } from '../document/listingFacts';

const statusCodes = Object.values(ListingStatusCodes);
const isStatusCode = (code?: string): code is SingleStatusCode =>
  code !== ListingStatusCodes.Past && statusCodes.some((known) => known === code);

/** What the actions of My Listings need to know of the listing in the editor. */
export function managedListingOf(document: ListingDocument): ManagedListing | undefined {
  const { id, statusCode, localizedTitle, titles, isCommercial, dates, property, location } =
    document;
  if (id === undefined) return undefined;
  const expiry = dates?.expiry?.unix;
  return {
    id,
    statusCode: isStatusCode(statusCode) ? statusCode : undefined,
    localizedTitle: plainText(localizedTitle),
    titles: { en: plainText(titles?.en), th: plainText(titles?.th) },
    isCommercial,
    property: {
      id: property?.id,
      name: plainText(property?.name),
      typeCode: propertyTypeOf(document),
    },
    location: { postalCode: location?.postalCode },
    dates: expiry === undefined ? undefined : { expiry: { unix: expiry } },
  };
}
