import { BottomShelf } from '@vd/kit/bottom-shelf';
import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { filterViewModelOf } from '../criteria/FilterViewModel';
import { fromMRT } from '../locations/locationItems';
import { SearchPage } from '../locations/SearchPage';
import { useReturnToForm } from '../locations/useReturnToForm';
import { searchByMRTViewModelOf } from '../stores/places/SearchByMRTViewModel';
import { MRTMap } from './MRTMap';
import { MRTSelectionList } from './MRTSelectionList';

/** Chooses stations on the map and in the list, which follow each other. */
export const TrendwellSearchByMRTScreen = observer(() => {
  const store = useStore();
  const model = searchByMRTViewModelOf(store);
  const filterViewModel = filterViewModelOf(store);
  const { formatMessage } = useLocalize();
  const { bottom } = useSafeAreaInsets();
  const returnToForm = useReturnToForm();
  const { selectedIds, searchText, mrt } = model;
  const isEmpty = selectedIds.length === 0;

  useEffect(() => {
    model.loadData(filterViewModel.searchCriteria.autoSuggestionItem);
    return model.reset;
  }, [model, filterViewModel]);

  const apply = () => {
    const names = selectedIds.map((id) => mrt.linesNamesMap.get(id) ?? id);
    filterViewModel.setAutoSuggestionItem(
      isEmpty ? undefined : fromMRT(selectedIds, names.join(', ')),
    );
    returnToForm();
  };

  return (
    <SearchPage
      title={formatMessage({ id: 'trendwell.search_by_mrt_title' })}
      placeholder={formatMessage({ id: 'common.search' })}
      text={searchText}
      onChangeText={model.changeText}
    >
      {!searchText && (
        <View style={styles.map}>
          <MRTMap lines={mrt.data} selectedIds={selectedIds} onToggle={model.toggleSelection} />
        </View>
      )}
      <View style={styles.list}>
        <MRTSelectionList />
      </View>
      <View style={{ paddingBottom: bottom }}>
        <BottomShelf
          primaryLabel={formatMessage({ id: 'common.apply' })}
          onPressPrimary={apply}
          secondaryLabel={formatMessage({ id: 'common.clear' })}
          isSecondaryDisabled={isEmpty}
          onPressSecondary={model.reset}
        />
      </View>
    </SearchPage>
  );
});

const styles = StyleSheet.create({ map: { flex: 1 }, list: { flex: 1 } });
