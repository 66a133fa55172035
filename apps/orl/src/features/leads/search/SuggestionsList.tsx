import { ErrorView, Progress } from '@orl/kit';
import { Tracking } from '@orl/shell/analytics/Tracking';
import { t } from '@orl/shell/texts';
import { FlatList, StyleSheet } from 'react-native';
import { LEAD_MANAGEMENT_ACTIONS } from '../analytics/LEAD_MANAGEMENT_ACTIONS';
import { useLeadManagementAnalytics } from '../analytics/useLeadManagementAnalytics';
import { getFilterAnalyticsPayload } from '../filters/getFilterAnalyticsPayload';
import type { LeadListing, SearchedEnquirer } from '../model/Lead';
import { useLeadManagement } from '../state/LeadManagementProvider';
import type { SearchResultTabKey } from '../state/SearchPreferences';
import { useSearchSelection } from '../state/useSearchSelection';
import { EnquirerItem, FooterMessage, ListingItem, Message, NoResults } from './suggestions';
import { useLeadSearch } from './useLeadSearch';

/** What the service has found for the typed text, of one kind. */
export function SuggestionsList({ tabKey }: { tabKey: SearchResultTabKey }) {
  const { searchText, searchDataResult, searchLoaded, searchError, ...leadManagement } =
    useLeadManagement();
  const { selectListing, selectEnquirer } = useSearchSelection();
  const { sendEvent } = useLeadManagementAnalytics();
  const search = useLeadSearch();

  function choose(suggestion: LeadListing | SearchedEnquirer) {
    const { searchPreferences, filterParams, filterState, hideSuggestionModal } = leadManagement;
    const isListing = 'id' in suggestion;
    Tracking.autoSuggestTrack(searchPreferences, filterParams, suggestion);
    sendEvent(LEAD_MANAGEMENT_ACTIONS.LEAD_MANAGEMENT_FILTER_SEARCH, {
      ...getFilterAnalyticsPayload(filterState, searchPreferences, searchText),
      search_category: tabKey,
    });
    if (isListing) selectListing(suggestion);
    else selectEnquirer(suggestion);
    hideSuggestionModal();
  }

  if (!searchText.trim()) return <Message tabKey={tabKey} />;
  if (!searchLoaded) return <Progress style={styles.progress} />;
  if (searchError) {
    return <ErrorView actionLabel={t('try_again')} action={() => search(searchText)} />;
  }
  const { listingDetails, enquirers } = searchDataResult ?? {};
  const found = (tabKey === 'Listing' ? listingDetails : enquirers) ?? [];
  const suggestions = found.filter((suggestion) => suggestion != null);
  return (
    <FlatList<LeadListing | SearchedEnquirer>
      data={suggestions}
      keyExtractor={(_, index) => String(index)}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      ListEmptyComponent={NoResults}
      ListFooterComponent={suggestions.length > 0 ? FooterMessage : null}
      renderItem={({ item, index }) => {
        const shared = {
          value: searchText,
          onPress: () => choose(item),
          testIdPrefix: `lead-search-${tabKey.toLowerCase()}-${index}`,
        };
        return 'id' in item ? (
          <ListingItem item={item} {...shared} />
        ) : (
          <EnquirerItem item={item} {...shared} />
        );
      }}
    />
  );
}

const styles = StyleSheet.create({ progress: { padding: 48 } });
