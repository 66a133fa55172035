import { MenuButton } from '@orl/features/drawer/MenuButton';
import { Icon, Text, Touchable } from '@orl/kit';
import { FilterButton } from '@orl/kit/filter-button';
import { Tracking } from '@orl/shell/analytics/Tracking';
import { LEAD_FILTER } from '@orl/shell/navigation/routeNames';
import { useTestUtils } from '@orl/shell/test-ids/useTestUtils';
import { t } from '@orl/shell/texts';
import { Colors, Fonts } from '@orl/shell/theme';
import { useNavigation } from '@react-navigation/native';
import { Dimensions, StyleSheet, View } from 'react-native';
import { useLeadManagement } from '../state/LeadManagementProvider';

interface Props {
  searchText: string;
  onPressSearch?: () => void;
}

/** The menu, what is searched for, and the way to the filters. */
export function SearchBar({ searchText, onPressSearch }: Props) {
  const navigation = useNavigation();
  const { injectTestId } = useTestUtils();
  const { filterCounter, searchPreferences, filterParams } = useLeadManagement();

  function openFilters() {
    Tracking.onClickFilterTrack({ searchPreferences, filterParams });
    navigation.navigate(LEAD_FILTER as never);
  }

  return (
    <View style={styles.bar}>
      <MenuButton />
      <Touchable
        onPress={onPressSearch}
        style={[styles.field, !searchText && styles.emptyField]}
        {...injectTestId('navigate-to-search-button')}
      >
        {!searchText && <Icon iconName="search" style={styles.magnifier} />}
        <Text numberOfLines={1} style={styles.text}>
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

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 4,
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
    borderColor: Colors.divider,
    backgroundColor: Colors.background01,
  },
  emptyField: { justifyContent: 'center' },
  magnifier: { fontSize: 16, color: Colors.text02 },
  text: { ...Fonts.weight300_16, color: Colors.text02, flexShrink: 1 },
});
