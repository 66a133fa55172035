import type { LeadListing, SearchedEnquirer } from '@orl/domain/lead/Lead';
import { SearchResultTabKey, searchTabs } from '@orl/domain/lead/SearchPreferences';
import { getLeadTitle } from '../model/getLeadTitle';
import { useLeadManagement } from './LeadManagementProvider';

/** Limits the leads to one listing or one enquirer, or to none. */
export function useSearchSelection() {
  const { searchPreferences, handelSearchPreferences, handelSearchText, clearSearchData } =
    useLeadManagement();

  const show = (tabKey: SearchResultTabKey, text: string, selection: object) => {
    handelSearchText(text);
    handelSearchPreferences({
      tabIndex: searchTabs.indexOf(tabKey),
      tabKey,
      selectedListing: null,
      selectedEnquirer: null,
      ...selection,
    });
  };

  return {
    selectListing(listing: LeadListing) {
      const { formattedTitle, id } = listing;
      const text = formattedTitle || String(id ?? 'N/A');
      show(SearchResultTabKey.Listing, text, { selectedListing: listing });
    },
    selectEnquirer(enquirer: SearchedEnquirer) {
      const text = getLeadTitle(enquirer) ?? 'Name not available';
      show(SearchResultTabKey.Enquirer, text, { selectedEnquirer: enquirer });
    },
    clearSelection() {
      clearSearchData();
      show(searchPreferences.tabKey, '', {});
    },
  };
}
