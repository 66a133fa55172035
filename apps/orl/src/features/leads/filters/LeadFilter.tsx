import { Header, Text } from '@orl/kit';
import { ActionButtonsFooter } from '@orl/kit/action-buttons-footer';
import { SingleCheckBox } from '@orl/kit/single-check-box';
import { Tracking } from '@orl/shell/analytics/Tracking';
import { t } from '@orl/shell/texts';
import { Colors, Fonts } from '@orl/shell/theme';
import { useState } from 'react';
import { Dimensions, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LEAD_MANAGEMENT_ACTIONS } from '../analytics/LEAD_MANAGEMENT_ACTIONS';
import { useLeadManagementAnalytics } from '../analytics/useLeadManagementAnalytics';
import { useLeadManagement } from '../state/LeadManagementProvider';
import { useSearchSelection } from '../state/useSearchSelection';
import { CheckBoxGroup } from './CheckBoxGroup';
import { FILTER_INITIAL_STATE, filterGroups } from './FilterState';
import { getFilterAnalyticsPayload } from './getFilterAnalyticsPayload';

const CHECKBOX_WIDTH = Dimensions.get('window').width - 48;

const titles = {
  leadQuality: 'leads_filter_quality',
  role: 'leads_filter_role',
  source: 'leads_filter_source',
  leadType: 'leads_filter_type',
} as const;

const { LEAD_MANAGEMENT_FILTER_SEARCH } = LEAD_MANAGEMENT_ACTIONS;

/** What the agent chooses here counts once they ask for the leads. */
export function LeadFilter({ navigation }: { navigation: { goBack: () => void } }) {
  const { searchPreferences, searchText, filterParams, ...leadManagement } = useLeadManagement();
  const { clearSelection } = useSearchSelection();
  const { sendEvent } = useLeadManagementAnalytics();
  const { bottom } = useSafeAreaInsets();
  const [filters, setFilters] = useState(leadManagement.filterState);
  const [isCleared, setCleared] = useState(false);

  function removeAll() {
    Tracking.removeLeadFilterTrack({ searchPreferences, filterParams });
    sendEvent(LEAD_MANAGEMENT_FILTER_SEARCH, {
      lead_quality: [],
      lead_type: [],
      enquirer_type: [],
      via: [],
      status: 'All',
      free_text_search: '',
    });
    setFilters(FILTER_INITIAL_STATE);
    leadManagement.clearFiltersContext();
    setCleared(true);
    clearSelection();
  }

  function apply() {
    sendEvent(
      LEAD_MANAGEMENT_FILTER_SEARCH,
      getFilterAnalyticsPayload(filters, searchPreferences, searchText),
    );
    leadManagement.setFilterState(filters);
    navigation.goBack();
  }

  return (
    <View style={[styles.screen, { paddingBottom: bottom }]}>
      <Header title={t('leads_filters')} headerLeftIcon="close" navigation={navigation} />
      <ScrollView contentContainerStyle={styles.groups}>
        <SingleCheckBox
          title={t('leads_filter_unread')}
          checked={filters.unread}
          checkedColor={Colors.visibility2nd}
          onChangeValue={() => setFilters({ ...filters, unread: !filters.unread })}
          style={styles.unread}
        />
        {filterGroups.map((group) => (
          <View key={group}>
            <Text role="heading" style={styles.title}>
              {t(titles[group])}
            </Text>
            <CheckBoxGroup
              options={filters[group]}
              widthSize={CHECKBOX_WIDTH}
              clearSelection={isCleared}
              onChangeValue={({ updatedOptions }) =>
                setFilters({ ...filters, [group]: updatedOptions })
              }
            />
          </View>
        ))}
      </ScrollView>
      <ActionButtonsFooter
        firstButtonTitle={t('leads_filter_remove_all')}
        firstButtonOnPress={removeAll}
        secondButtonTitle={t('leads_filter_apply')}
        secondButtonOnPress={apply}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  groups: { padding: 24, gap: 24 },
  title: { ...Fonts.weight500_16, color: Colors.text, marginBottom: 8 },
  unread: { minHeight: 48 },
});
