import { WebView, type WebViewHandle } from '@platform/web-view';
import { ArrowLeftOutline } from '@tessel/icons';
import { Surface } from '@tessel/surface';
import { useFocusEffectBackHandler } from '@vd/base/hooks/useBackHandler';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { parseJson } from '@vd/base/utilities/parseJson';
import { useStore } from '@vd/domain/useStore';
import { BottomShelf } from '@vd/kit/BottomShelf';
import { NavBar } from '@vd/kit/NavBar';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { filterViewModelOf } from '../criteria/FilterViewModel';
import { fromMRT } from '../locations/locationItems';
import { useReturnToForm } from '../locations/useReturnToForm';
import type { MRTLine } from '../stores/places/MRT_LINES';
import { searchByMRTViewModelOf } from '../stores/places/SearchByMRTViewModel';
import {
  AnimatedBottomSheet,
  type AnimatedBottomSheetHandle,
  LOWERED_HEIGHT,
} from './AnimatedBottomSheet';
import { drawNetwork } from './drawNetwork';
import { networkPage } from './networkPage';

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

interface MRTMapProps {
  lines: readonly MRTLine[];
  selectedIds: readonly string[];
  onToggle: (id: string) => void;
}

/** The network as a page on which stations are tapped. It marks what is selected, wherever that was. */
function MRTMap({ lines, selectedIds, onToggle }: MRTMapProps) {
  const page = useRef<WebViewHandle>(null);
  const [html] = useState(() => networkPage(drawNetwork(lines)));
  const [isLoaded, setLoaded] = useState(false);

  useEffect(() => {
    if (!isLoaded) return;
    const text = JSON.stringify(selectedIds.join(', '));
    page.current?.injectJavaScript(`document.selectMrtFromNative(${text}); true;`);
  }, [isLoaded, selectedIds]);

  return (
    <WebView
      ref={page}
      source={{ html, baseUrl: '' }}
      originWhitelist={['*']}
      javaScriptEnabled
      bounces={false}
      onLoadEnd={() => setLoaded(true)}
      onMessage={({ nativeEvent }) => {
        const { id } = Object(parseJson(nativeEvent.data));
        if (typeof id === 'string') onToggle(id);
      }}
      style={mRTMapStyles.map}
    />
  );
}

// Some phones draw nothing of a page that is not see-through in the least.
const mRTMapStyles = StyleSheet.create({ map: { flex: 1, opacity: 0.99 } });
