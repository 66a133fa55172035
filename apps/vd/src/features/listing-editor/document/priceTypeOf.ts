import type { ListingDocument } from './ListingDocument';

export const priceTypeOf = ({ price }: ListingDocument) =>
  typeof price?.type === 'string' ? price.type : price?.type?.code;
