import type { LeadListing, SearchedEnquirer } from './Lead';

export const SearchResultTabKey = { Listing: 'Listing', Enquirer: 'Enquirer' } as const;
export type SearchResultTabKey = keyof typeof SearchResultTabKey;

/** The tabs of the search, in their order. */
export const searchTabs = [SearchResultTabKey.Listing, SearchResultTabKey.Enquirer];

/** What the agent has searched for. At most one of the two is chosen. */
export interface SearchPreferences {
  tabIndex: number;
  tabKey: SearchResultTabKey;
  selectedListing: LeadListing | null;
  selectedEnquirer: SearchedEnquirer | null;
}

/** The variables that limit the leads to what is chosen. */
export function searchParams({
  selectedEnquirer,
  selectedListing,
}: Pick<SearchPreferences, 'selectedEnquirer' | 'selectedListing'>) {
  if (selectedEnquirer) {
    const { email, mobileHash, whatsappUsername } = selectedEnquirer;
    return { consumerEmail: email, consumerMobileHash: mobileHash, whatsappUsername };
  }
  return selectedListing ? { listingId: String(selectedListing.id) } : {};
}
