import type { ListingDocument } from '../../document/ListingDocument';
import type { ProjectAddress } from '../../document/Project';

/** Turns what a listing or an address holds into a text for the agent. */
export interface Formatter {
  format(listing: ListingDocument | undefined, address?: ProjectAddress, locale?: string): string;
}
