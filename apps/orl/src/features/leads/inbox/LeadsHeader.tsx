import { lazyScreen } from '@core/navigation';
import { DeepLinkHandler } from '@orl/shell/deep-links';
import { Modal } from '@platform/modal';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLeadManagement } from '../state/LeadManagementProvider';
import { useSearchSelection } from '../state/useSearchSelection';
import { OldInboxAndToggle } from './OldInboxAndToggle';
import { SearchBar } from './SearchBar';

const LeadSearch = lazyScreen(async () => (await import('../search/LeadSearch')).LeadSearch);

export function LeadsHeader() {
  const { searchText, searchPreferences, ...leadManagement } = useLeadManagement();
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
      <SearchBar searchText={searchText} onPressSearch={showSuggestionModal} />
      <OldInboxAndToggle />
      <Modal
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
