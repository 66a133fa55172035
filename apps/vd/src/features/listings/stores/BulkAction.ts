import type { ManagedListing } from '../model';
import type { Listings } from './Listings';

/** What is done with many listings at once. */
export class BulkAction {
  constructor(private readonly listings: Listings) {}

  /** The listings that a selection of all stands for, but those that were taken out of it. */
  async estimateListings(
    idsTakenOut: number[],
    onSuccess?: (listings: ManagedListing[]) => void,
    onError?: () => void,
  ) {
    const all = await this.listings.fetchFirstListings(this.listings.selected.limit);
    const selected = all?.filter(({ id }) => !idsTakenOut.includes(id));
    if (selected) onSuccess?.(selected);
    else onError?.();
    return selected;
  }
}
