import type { ManagedListing } from '../ManagedListing';

/** For sentences: the sign of the currency never ends a line by itself. */
export const getPriceOnOneLine = ({ price }: Pick<ManagedListing, 'price'>) =>
  price?.pretty?.replaceAll(' ', '\u00a0');
