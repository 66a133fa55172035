import { injectViewId } from '@vd/kit/test-ids';
import { useStore } from '@vd/shell/hooks';
import { useCollapsibleHeader } from '@vd/shell/overlays/collapsible-header';
import { useTheme } from '@vd/shell/theme';
import { observer } from 'mobx-react-lite';
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
} from 'react-native-reanimated';
import { QuickFilters } from '../filters/quick-filters/QuickFilters';
import { SearchBar } from '../filters/quick-filters/SearchBar';
import { MultiselectOverlay } from './header/MultiselectOverlay';
import { MultiSelectHeader } from './selection/MultiSelectHeader';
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
