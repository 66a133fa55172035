import { SelectionType } from '@vd/base/constants/listingCodes';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { useStore } from '@vd/domain/useStore';
import { useCollapsibleHeader } from '@vd/kit/collapsible-header/useCollapsibleHeader';
import { injectViewId } from '@vd/kit/injectViewId';
import { observer } from 'mobx-react-lite';
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import Animated, {
  makeMutable,
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { StackHeader } from '../components/StackHeader';
import { QuickFilters } from '../filters/quick-filters/QuickFilters';
import { SearchBar } from '../filters/quick-filters/SearchBar';
import { MultiselectOverlay } from './header/MultiselectOverlay';
import { useMultiselectLimitAlert } from './selection/useMultiselectLimitAlert';
import { HEADER } from './useListScroll';

interface Props {
  /** How far the list beneath is scrolled. */
  offset: SharedValue<number>;
  onHeightChange: (height: number) => void;
  onChangeFilter: () => void;
}

/**
 * The filters over the list. On the way down they leave with the listings, so that no gap opens above
 * the first one; on the way up they come back at once.
 */
export const TopBar = observer(({ offset, onHeightChange, onChangeFilter }: Props) => {
  const { isSearchVisible, isMultiselectMode, isPlaceholdersVisible } = useStore().listings;
  const { topBar } = useTheme();
  const { animation, animate, setHeaderHeight } = useCollapsibleHeader();
  const [height, setHeight] = useState(0);
  const shown = animation(HEADER);

  const isNeeded = isSearchVisible || isMultiselectMode || isPlaceholdersVisible;
  const show = useEffectEvent(() => animate(HEADER, 1));
  useEffect(() => {
    if (isNeeded) show();
  }, [isNeeded]);

  const hidden = useDerivedValue(() =>
    Math.min((1 - shown.value) * height, Math.max(0, offset.value)),
  );
  const place = useAnimatedStyle(() => ({ transform: [{ translateY: -hidden.value }] }));

  return (
    <Animated.View
      {...injectViewId('listings-bar')}
      onLayout={({ nativeEvent: { layout } }) => {
        if (layout.height === 0) return; // beneath another screen
        setHeight(layout.height);
        setHeaderHeight(layout.height);
        onHeightChange(layout.height);
      }}
      style={[topBar.container, place]}
    >
      <View style={topBar.row}>
        <QuickFilters onChangeFilter={onChangeFilter} />
        <MultiSelectHeader />
      </View>
      {isSearchVisible && (
        <MultiselectOverlay>
          <SearchBar />
        </MultiselectOverlay>
      )}
    </Animated.View>
  );
});

/** How far the header is from its place. It comes from above, and goes down. */
const offset = makeMutable(0);
const distance = 50;
const transition = { duration: 300 };

/** How many listings are selected. It takes the place of the filters meanwhile. */
const MultiSelectHeader = observer(() => {
  const { listings } = useStore();
  const { formatMessage } = useLocalize();
  const { multiselect } = useTheme();
  const limitAlert = useMultiselectLimitAlert();
  const { isMultiselectMode, selected, selectedAmount, dataTotal } = listings;
  const { type, value, limit, isInitialMessageShown } = selected;

  useEffect(() => {
    offset.value = withTiming(isMultiselectMode ? 0 : -distance, transition);
  }, [isMultiselectMode]);
  const place = useAnimatedStyle(() => ({ transform: [{ translateY: offset.value }] }));

  if (!isMultiselectMode) return null;

  const unselectedAmount = type === SelectionType.AllSelect ? dataTotal : 0;
  const isAnySelected = value.length !== unselectedAmount;

  const toggleAll = () => {
    if (isAnySelected) return listings.unselectAll();
    if (dataTotal > limit) limitAlert.show();
    listings.selectAll();
  };

  const close = () => {
    const { disableMultiselectMode } = listings;
    offset.value = withTiming(distance, transition, () => {
      'worklet';
      scheduleOnRN(disableMultiselectMode);
    });
  };

  return (
    <Animated.View style={[multiselect.header, place]}>
      <StackHeader
        id="multiselect-header"
        withBottomBorder
        title={
          isInitialMessageShown
            ? formatMessage({ id: 'listings.select_listing(s)' })
            : formatMessage({ id: 'common.count_selected' }, { amount: selectedAmount })
        }
        rightButtonTitle={formatMessage({
          id: isAnySelected ? 'listings.unselect_all' : 'listings.select_all',
        })}
        isRightButtonDisabled={() => false}
        onRightButtonPress={toggleAll}
        onClosePress={close}
      />
    </Animated.View>
  );
});
