import type { ListingDocument } from '@vd/domain/reference-data/ListingDocument';

export const priceTypeOf = ({ price }: ListingDocument) =>
  typeof price?.type === 'string' ? price.type : price?.type?.code;
