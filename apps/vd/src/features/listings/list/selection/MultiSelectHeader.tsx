import { StackHeader } from '@vd/kit/stack-header';
import { SelectionType } from '@vd/shell/constants/listingCodes';
import { useStore } from '@vd/shell/hooks';
import { useMultiselectLimitAlert } from '@vd/shell/hooks/useMultiselectLimitAlert';
import { useLocalize } from '@vd/shell/locale';
import { useTheme } from '@vd/shell/theme';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import Animated, { makeMutable, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** How far the header is from its place. It comes from above, and goes down. */
const offset = makeMutable(0);
const distance = 50;
const transition = { duration: 300 };

/** How many listings are selected. It takes the place of the filters meanwhile. */
export const MultiSelectHeader = observer(() => {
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
