import { links } from '@platform/links';
import { regionBaseUrl } from '../../regionBaseUrl';

/** Shows a listing as consumers see it. */
export const openListing = (id: string | number) => links.open(`${regionBaseUrl}/listing/${id}`);
