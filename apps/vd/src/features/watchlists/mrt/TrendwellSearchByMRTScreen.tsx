import { ArrowLeftOutline } from '@tessel/icons';
import { Surface } from '@tessel/surface';
import { BottomShelf } from '@vd/kit/bottom-shelf';
import { NavBar } from '@vd/kit/nav-bar';
import { useFocusEffectBackHandler, useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { filterViewModelOf } from '../criteria/FilterViewModel';
import { fromMRT } from '../locations/locationItems';
import { useReturnToForm } from '../locations/useReturnToForm';
import { searchByMRTViewModelOf } from '../stores/places/SearchByMRTViewModel';
import {
  AnimatedBottomSheet,
  type AnimatedBottomSheetHandle,
  LOWERED_HEIGHT,
} from './AnimatedBottomSheet';
import { MRTMap } from './MRTMap';

/** Chooses stations on the map and in the list, which follow each other. */
export const TrendwellSearchByMRTScreen = observer(() => {
  const store = useStore();
  const model = searchByMRTViewModelOf(store);
  const filterViewModel = filterViewModelOf(store);
  const { formatMessage } = useLocalize();
  const { bottom } = useSafeAreaInsets();
  const returnToForm = useReturnToForm();
  const sheet = useRef<AnimatedBottomSheetHandle>(null);
  const { selectedIds, mrt } = model;
  const isEmpty = selectedIds.length === 0;

  useEffect(() => {
    model.loadData(filterViewModel.searchCriteria.autoSuggestionItem);
    return model.reset;
  }, [model, filterViewModel]);

  const goBack = useCallback(() => {
    sheet.current?.onLeftIconPress();
    return true;
  }, []);
  useFocusEffectBackHandler(goBack);

  const apply = () => {
    const names = selectedIds.map((id) => mrt.linesNamesMap.get(id) ?? id);
    filterViewModel.setAutoSuggestionItem(
      isEmpty ? undefined : fromMRT(selectedIds, names.join(', ')),
    );
    returnToForm();
  };

  return (
    <Surface backgroundColor="fill/neutral/secondary" style={styles.page}>
      <NavBar
        type="title-caption"
        safeArea
        title={formatMessage({ id: 'trendwell.search_by_mrt_title' })}
        titleTypography="title/xs"
        leftIcon={ArrowLeftOutline}
        onLeftIconPress={goBack}
      />
      <View style={styles.page}>
        <View style={styles.map}>
          <MRTMap lines={mrt.data} selectedIds={selectedIds} onToggle={model.toggleSelection} />
        </View>
        <AnimatedBottomSheet ref={sheet} />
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
    </Surface>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1 },
  map: { flex: 1, marginBottom: LOWERED_HEIGHT },
});
