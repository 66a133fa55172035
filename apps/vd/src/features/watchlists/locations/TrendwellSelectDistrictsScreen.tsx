import { BottomShelf } from '@vd/kit/bottom-shelf';
import { LoadingContent } from '@vd/kit/loading-content';
import { NoResults } from '@vd/kit/no-results';
import type { Option } from '@vd/kit/selection-list';
import { SuggestionObjectType } from '@vd/shell/constants/SuggestionObjectType';
import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { getStateDataFromAutoSuggestionItem } from '@vd/shell/utilities/locations';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { filterViewModelOf } from '../criteria/FilterViewModel';
import { ErrorCard } from '../lists/ErrorCard';
import {
  type PlaceFound,
  selectDistrictsViewModelOf,
} from '../stores/places/SelectDistrictsViewModel';
import { DistrictList } from './DistrictList';
import { fromState } from './locationItems';
import { PlaceMatches } from './PlaceMatches';
import { SearchPage } from './SearchPage';
import { useReturnToForm } from './useReturnToForm';

interface Props {
  /** Without a state it is that of the location chosen before. */
  route: { params?: { state?: Option } };
}

/** Narrows a state down to a district, and that to some of its areas. */
export const TrendwellSelectDistrictsScreen = observer(({ route }: Props) => {
  const store = useStore();
  const model = selectDistrictsViewModelOf(store);
  const filterViewModel = filterViewModelOf(store);
  const { formatMessage } = useLocalize();
  const { bottom } = useSafeAreaInsets();
  const returnToForm = useReturnToForm();

  // Of the time of opening: what is applied now would be loaded again while the page goes.
  const [autoSuggestionItem] = useState(filterViewModel.searchCriteria.autoSuggestionItem);
  const chosen =
    autoSuggestionItem?.objectType === SuggestionObjectType.State ? autoSuggestionItem : undefined;
  const before = chosen && getStateDataFromAutoSuggestionItem(chosen).state;
  const code = route.params?.state?.code ?? before?.code ?? '';
  const description = route.params?.state?.description ?? before?.description ?? '';
  // What was chosen in another state says nothing here.
  const preset = before?.code === code ? chosen : undefined;

  const load = useCallback(
    () => model.loadData(code, { autoSuggestionItem: preset }),
    [model, code, preset],
  );
  useEffect(() => {
    load();
    return model.reset;
  }, [load, model]);

  const choose = ({ subItem, ...place }: PlaceFound) => {
    model.chooseFound(subItem ?? place, subItem && place);
    model.changeText('');
  };

  const apply = () => {
    const district = model.districts.find(({ checked }) => checked);
    const areas = district?.expandedData.filter(({ checked }) => checked) ?? [];
    const isWhole = areas.length === district?.expandedData.length;
    filterViewModel.setAutoSuggestionItem(
      fromState({ code, description }, district, isWhole ? [] : areas),
    );
    returnToForm();
  };

  /** The form leads here as long as there is a state: this is the way back to anywhere. */
  const clear = () => {
    filterViewModel.clearLocation();
    returnToForm();
  };

  const renderContent = () => {
    if (model.hasFailed) return <ErrorCard handleRefresh={load} />;
    if (model.isLoading) return <LoadingContent />;
    if (model.hasNoResults) return <NoResults />;
    return model.searchText ? (
      <PlaceMatches places={model.searchData} searchText={model.searchText} onPress={choose} />
    ) : (
      <DistrictList />
    );
  };

  return (
    <SearchPage
      title={description}
      placeholder={formatMessage({ id: 'common.search' })}
      text={model.searchText}
      onChangeText={model.changeText}
    >
      <View style={{ flex: 1 }}>{renderContent()}</View>
      <View style={{ paddingBottom: bottom }}>
        <BottomShelf
          primaryLabel={formatMessage({ id: 'common.apply' })}
          isPrimaryDisabled={model.isLoading || model.hasFailed}
          onPressPrimary={apply}
          secondaryLabel={formatMessage({ id: 'common.clear' })}
          isSecondaryDisabled={!chosen}
          onPressSecondary={clear}
        />
      </View>
    </SearchPage>
  );
});
