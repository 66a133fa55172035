import type { ManagedListing } from '../ManagedListing';

export const getListingAreaSize = ({ sizes }: Pick<ManagedListing, 'sizes'>) =>
  sizes?.floorArea?.find(({ text }) => text)?.text ?? '';
