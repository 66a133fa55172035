import { useScreenEnd } from '@core/navigation';
import { Surface } from '@tessel/surface';
import { useTessel } from '@tessel/theme';
import { SuggestionObjectType } from '@vd/base/constants/SuggestionObjectType';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { getStateDataFromAutoSuggestionItem } from '@vd/base/utilities/locations/getStateDataFromAutoSuggestionItem';
import { useStore } from '@vd/domain/useStore';
import { BottomShelf } from '@vd/kit/BottomShelf';
import { HighlightedText } from '@vd/kit/HighlightedText';
import { LoadingContent } from '@vd/kit/LoadingContent';
import { NoResults } from '@vd/kit/NoResults';
import type { Option } from '@vd/kit/selection-list/options';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useState } from 'react';
import { FlatList, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { filterViewModelOf } from '../criteria/FilterViewModel';
import { ErrorCard } from '../lists/ErrorCard';
import {
  type PlaceFound,
  selectDistrictsViewModelOf,
} from '../stores/places/SelectDistrictsViewModel';
import { DistrictList } from './DistrictList';
import { fromState } from './locationItems';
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

interface PlaceMatchesProps {
  places: readonly PlaceFound[];
  searchText: string;
  onPress: (place: PlaceFound) => void;
}

const look = {
  baseStyle: 'body/s',
  highlightedStyle: 'body/s',
  highlightedColor: 'text/error/primary',
} as const;

/** The districts and areas that a search has found. */
function PlaceMatches({ places, searchText, onPress }: PlaceMatchesProps) {
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  return (
    <FlatList
      data={places}
      initialNumToRender={20}
      contentContainerStyle={useScreenEnd()}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      keyExtractor={({ code }) => code}
      renderItem={({ item }) => (
        <Surface.Pressable
          accessibilityRole="button"
          onPress={() => onPress(item)}
          style={{ padding: spacing('x4') }}
        >
          <HighlightedText {...look} text={item.description} value={searchText} />
          {!!item.subItem?.description && (
            <HighlightedText
              {...look}
              text={formatMessage(
                { id: 'trendwell.search_districts.select_districts_subtitle' },
                { location: item.subItem.description },
              )}
              value={searchText}
            />
          )}
        </Surface.Pressable>
      )}
    />
  );
}
