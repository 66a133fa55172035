import { lazyScreen } from '@core/navigation';
import { DeepLinkHandler } from '@orl/base/links/DeepLinkHandler';
import { LEAD_FILTER } from '@orl/base/navigation/routeNames';
import { useTestUtils } from '@orl/base/test-ids/useTestUtils';
import { t } from '@orl/base/texts/t';
import { Colors } from '@orl/base/theme/Colors';
import { Fonts } from '@orl/base/theme/Fonts';
import { Pieces } from '@orl/base/theme/Pieces';
import { Tones } from '@orl/base/theme/Tones';
import { Tracking } from '@orl/domain/analytics/Tracking';
import { MenuButton } from '@orl/domain/session/MenuButton';
import { VerifyAccountExpired } from '@orl/domain/session/VerifyAccountExpired';
import { ErrorView } from '@orl/kit/ErrorView';
import { ExpiredAccount } from '@orl/kit/ExpiredAccount';
import { FilterButton } from '@orl/kit/FilterButton';
import { Icon } from '@orl/kit/icon/Icon';
import { Progress } from '@orl/kit/Progress';
import { Text } from '@orl/kit/Text';
import { Touchable } from '@orl/kit/Touchable';
import { Modal } from '@platform/modal';
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  LEAD_MANAGEMENT_ACTIONS,
  useLeadManagementAnalytics,
} from '../analytics/useLeadManagementAnalytics';
import { getUpdatedFilterState, isDeepLinkParamEmpty } from '../filters/getUpdatedFilterState';
import { useLeadManagement } from '../state/LeadManagementProvider';
import { useSearchSelection } from '../state/useSearchSelection';
import { LeadList } from './LeadList';
import { OldInboxAndToggle } from './OldInboxAndToggle';

interface Props {
  route: { params?: InboxParams };
}

/** The agent's leads, as far as they pass the filters and belong to what was searched for. */
export function LeadInbox({ route }: Props) {
  const { leadVariables, fetchLeads, heldFor, error } = useLeadManagement();
  const { sendEvent, isPackageKnown } = useLeadManagementAnalytics();
  useInboxParams(route.params);

  useEffect(() => {
    fetchLeads(leadVariables);
  }, [fetchLeads, leadVariables]);

  const land = useEffectEvent(() => sendEvent(LEAD_MANAGEMENT_ACTIONS.LEAD_MANAGEMENT_LANDING));
  useEffect(() => {
    if (isPackageKnown) land();
  }, [isPackageKnown]);

  function content() {
    if (VerifyAccountExpired(Object(error))) return <ExpiredAccount />;
    if (heldFor === leadVariables) return <LeadList />;
    if (!error) return <Progress style={styles.rest} />;
    return (
      <ErrorView
        style={styles.rest}
        actionLabel={t('try_again')}
        action={() => fetchLeads(leadVariables)}
      />
    );
  }

  return (
    <View style={Pieces.screen}>
      <LeadsHeader />
      {content()}
    </View>
  );
}

const styles = StyleSheet.create({
  rest: { flex: 1 },
});

interface InboxParams {
  /** Whose leads are to be shown. */
  listingId?: string | number;
  /** The filters of a link. */
  unread?: string;
  leadQuality?: string[];
  leadType?: string[];
}

/** How links say that only unread leads are meant; any other word stands for all leads. */
const unreadWords = ['unread', 'new', 'true', '1'];

/** Shows what the inbox was opened for, also when it is open already. */
function useInboxParams(params?: InboxParams) {
  const leadManagement = useLeadManagement();
  const { searchDataResult, isSuggestionModalVisible } = leadManagement;
  const { selectListing, clearSelection } = useSearchSelection();
  const [isListingPending, setListingPending] = useState(false);

  const open = useEffectEvent(({ listingId, unread, leadQuality, leadType }: InboxParams) => {
    if (![unread, leadQuality, leadType].every(isDeepLinkParamEmpty)) {
      const { filterState, setFilterState } = leadManagement;
      const isUnread = unreadWords.includes(unread?.toLowerCase() ?? '');
      clearSelection();
      setFilterState(
        getUpdatedFilterState(filterState, leadQuality, null, leadType, null, isUnread),
      );
    }
    if (listingId !== undefined) {
      // At once: until the search knows its title, and if it fails, other leads would stand for these.
      leadManagement.clearFiltersContext();
      selectListing({ id: listingId });
      leadManagement.debouncedQuery({ freeText: String(listingId) });
      setListingPending(true);
    }
  });
  useEffect(() => {
    if (params) open(params);
  }, [params]);

  const choose = useEffectEvent(() => {
    const [listing] = searchDataResult?.listingDetails ?? [];
    if (!isListingPending || !listing || Number(listing.id) !== Number(params?.listingId)) return;
    selectListing(listing);
    setListingPending(false);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: with every result of the search
  useEffect(() => choose(), [searchDataResult]);

  // Who searches by hand looks for something else.
  useEffect(() => {
    if (isSuggestionModalVisible) setListingPending(false);
  }, [isSuggestionModalVisible]);
}

const LeadSearch = lazyScreen(async () => (await import('../search/LeadSearch')).LeadSearch);

function LeadsHeader() {
  const { searchPreferences, ...leadManagement } = useLeadManagement();
  const { isSuggestionModalVisible, showSuggestionModal, hideSuggestionModal } = leadManagement;
  const { clearSelection } = useSearchSelection();
  const { top } = useSafeAreaInsets();

  function leaveSearch() {
    hideSuggestionModal();
    // A text without a choice would look as if it limited the leads.
    const { selectedListing, selectedEnquirer } = searchPreferences;
    if (!selectedListing && !selectedEnquirer) clearSelection();
  }

  return (
    <View style={{ paddingTop: top }}>
      <SearchBar onPressSearch={showSuggestionModal} />
      <OldInboxAndToggle />
      <Modal
        aria-label={t('leads_search_bar_placeholder')}
        transparent
        animationType="fade"
        visible={isSuggestionModalVisible}
        onRequestClose={leaveSearch}
      >
        <DeepLinkHandler onReceived={leaveSearch} />
        <LeadSearch onBackPress={leaveSearch} />
      </Modal>
    </View>
  );
}

/** The menu, what is searched for, and the way to the filters. */
function SearchBar({ onPressSearch }: { onPressSearch?: () => void }) {
  const navigation = useNavigation();
  const { injectTestId } = useTestUtils();
  const { searchText, filterCounter, searchPreferences, filterParams } = useLeadManagement();

  function openFilters() {
    Tracking.onClickFilterTrack({ searchPreferences, filterParams });
    navigation.navigate(LEAD_FILTER as never);
  }

  return (
    <View style={leadsHeaderStyles.bar}>
      <MenuButton />
      <Touchable
        onPress={onPressSearch}
        style={[leadsHeaderStyles.field, !searchText && leadsHeaderStyles.emptyField]}
        {...injectTestId('navigate-to-search-button')}
      >
        {!searchText && <Icon iconName="search" style={leadsHeaderStyles.magnifier} />}
        <Text numberOfLines={1} style={leadsHeaderStyles.text}>
          {searchText || t('leads_search_bar_placeholder')}
        </Text>
      </Touchable>
      <FilterButton
        aria-label={t('leads_filters')}
        count={filterCounter}
        onPress={openFilters}
        {...injectTestId('navigate-to-filter-button')}
      />
    </View>
  );
}

const leadsHeaderStyles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 4,
    paddingRight: 16,
    backgroundColor: Colors.white,
  },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 40,
    minWidth: Dimensions.get('window').width * 0.65,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Tones.line,
    backgroundColor: Tones.page,
  },
  emptyField: { justifyContent: 'center' },
  magnifier: { fontSize: 16, color: Tones.ink2 },
  text: { ...Fonts.weight300_16, color: Tones.ink2, flexShrink: 1 },
});
