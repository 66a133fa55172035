import type { ListingDocument } from '@vd/domain/reference-data/ListingDocument';

/** The first type counts where the service has several. */
export const propertyTypeOf = ({ property }: Pick<ListingDocument, 'property'>) =>
  [property?.typeCode].flat()[0];
