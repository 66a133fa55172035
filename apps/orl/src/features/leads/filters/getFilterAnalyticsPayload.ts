import { checkedValues, type FilterState } from '@orl/domain/lead/FilterState';
import { type SearchPreferences, SearchResultTabKey } from '@orl/domain/lead/SearchPreferences';

/** What analytics learn of a search with filters. */
export const getFilterAnalyticsPayload = (
  { leadQuality, leadType, role, source, unread }: FilterState,
  { selectedListing, selectedEnquirer }: SearchPreferences,
  freeText = '',
) => ({
  lead_quality: checkedValues(leadQuality),
  lead_type: checkedValues(leadType).map((value) => value.toLowerCase()),
  enquirer_type: checkedValues(role),
  via: checkedValues(source),
  status: unread ? 'Unread' : 'All',
  free_text_search: freeText,
  search_category:
    (selectedListing && SearchResultTabKey.Listing) ||
    (selectedEnquirer && SearchResultTabKey.Enquirer) ||
    null,
});
