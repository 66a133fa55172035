import type { ManagedListing } from '../../model';

export const getListingAreaSize = ({ sizes }: Pick<ManagedListing, 'sizes'>) =>
  sizes?.floorArea?.find(({ text }) => text)?.text ?? '';
