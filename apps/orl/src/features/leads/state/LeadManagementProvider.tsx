import type { NewLead } from '@orl/domain/lead/Lead';
import {
  type SearchPreferences,
  SearchResultTabKey,
  searchParams,
  searchTabs,
} from '@orl/domain/lead/SearchPreferences';
import {
  createContext,
  type PropsWithChildren,
  use,
  useCallback,
  useContext,
  useMemo,
  useState,
} from 'react';
import { useGetLeadCount } from '../data/useGetLeadCount';
import { useGetLeadDetails } from '../data/useGetLeadDetails';
import { useGetLeads } from '../data/useGetLeads';
import { useQueryWithDebounce } from '../data/useQueryWithDebounce';
import { useFilters } from '../filters/useFilters';

const LeadManagementContext = createContext<ReturnType<typeof useLeadManagementService> | null>(
  null,
);

const UnreadLeadsContext = createContext(0);

const SearchTextContext = createContext('');

/** Lets the list, the filters and the details work on the same leads. */
export function LeadManagementProvider({ children }: PropsWithChildren) {
  const searchState = useSearchState();
  const leadManagement = useLeadManagementService(searchState);
  return (
    <LeadManagementContext value={leadManagement}>
      <UnreadLeadsContext value={leadManagement.leadCount.unread}>
        <SearchTextContext value={searchState.searchText}>{children}</SearchTextContext>
      </UnreadLeadsContext>
    </LeadManagementContext>
  );
}

/** For who needs no more than their number, and is not to be drawn anew with all else. */
export const useUnreadLeads = () => useContext(UnreadLeadsContext);

export function useLeadManagement() {
  const leadManagement = useContext(LeadManagementContext);
  if (!leadManagement) {
    throw new Error('useLeadManagement must be used within a LeadManagementProvider');
  }
  return leadManagement;
}

function useSearchState() {
  const [searchPreferences, handelSearchPreferences] = useState<SearchPreferences>({
    tabIndex: 0,
    tabKey: SearchResultTabKey.Listing,
    selectedListing: null,
    selectedEnquirer: null,
  });
  const [searchText, handelSearchText] = useState('');
  const [isSuggestionModalVisible, setSuggestionModalVisible] = useState(false);

  const handelchangeSearchTab = useCallback(
    (tabIndex: number) =>
      handelSearchPreferences((current) => ({
        ...current,
        tabIndex,
        tabKey: searchTabs[tabIndex] ?? SearchResultTabKey.Listing,
      })),
    [],
  );
  const showSuggestionModal = useCallback(() => setSuggestionModalVisible(true), []);
  const hideSuggestionModal = useCallback(() => setSuggestionModalVisible(false), []);

  return {
    searchPreferences,
    handelSearchPreferences,
    handelchangeSearchTab,
    searchText,
    handelSearchText,
    isSuggestionModalVisible,
    showSuggestionModal,
    hideSuggestionModal,
  };
}

type SearchState = ReturnType<typeof useSearchState>;

/** All that the screens of the leads share. */
function useLeadManagementService({ searchText: _, ...searchState }: SearchState) {
  const { data, loading, loaded, error, ...search } = useQueryWithDebounce();
  const [newLeadEventDetails, setNewLeadEventDetails] = useState<NewLead[]>([]);
  const filters = useFilters();

  const { filterParams } = filters;
  const { selectedListing, selectedEnquirer } = searchState.searchPreferences;
  const listingId = selectedListing && String(selectedListing.id);
  /** Which leads the agent looks at: those of the filters and of the search. */
  const leadVariables = useMemo(
    () => ({
      ...filterParams,
      ...searchParams({ selectedListing: listingId ? { id: listingId } : null, selectedEnquirer }),
    }),
    [filterParams, listingId, selectedEnquirer],
  );

  const value = {
    ...filters,
    ...useGetLeadCount(),
    ...useGetLeadDetails(),
    ...useGetLeads(),
    ...searchState,
    leadVariables,
    ...search,
    searchDataResult: data,
    searchLoading: loading,
    searchLoaded: loaded,
    searchError: error,
    newLeadEventDetails,
    setNewLeadEventDetails,
  };
  // The fields are always the same ones: the value is new when one of them is.
  // biome-ignore lint/correctness/useExhaustiveDependencies: they are all of its fields
  return useMemo(() => withSearchText(value), Object.values(value));
}

/** What is typed in the search is read by itself, or each letter would draw all leads anew. */
const withSearchText = <Value extends object>(value: Value) =>
  Object.defineProperty(value, 'searchText', { get: () => use(SearchTextContext) }) as Value & {
    readonly searchText: string;
  };
