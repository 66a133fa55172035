import { useStore } from '@vd/shell/hooks';
import { useCollapsibleHeader } from '@vd/shell/overlays/collapsible-header';
import { useLayoutEffect, useRef } from 'react';
import {
  DeviceEventEmitter,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
} from 'react-native';
import { type SharedValue, useAnimatedRef, useScrollOffset } from 'react-native-reanimated';
import { useDebounced } from '../useDebounced';
import type { ListRef } from './List';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** The header of My Listings among those of the main tabs. */
export const HEADER = 1;

/** Moves the bar over the list along, and tells the rest of the app when the list has come to rest. */
export function useListScroll(listRef: ListRef, offset: SharedValue<number>, isDrawn: boolean) {
  const { listings } = useStore();
  const header = useCollapsibleHeader();
  const announce = useDebounced(
    (place: NativeScrollEvent['contentOffset']) => DeviceEventEmitter.emit('globalScroll', place),
    100,
  );

  const scrollView = useAnimatedRef<ScrollView>();
  useLayoutEffect(() => {
    const view = isDrawn && listRef.current?.getNativeScrollRef();
    if (view) scrollView(view);
    return () => offset.set(0);
  }, [isDrawn, listRef, scrollView, offset]);
  useScrollOffset(isDrawn ? scrollView : null, offset);

  const last = useRef<{ event?: ScrollEvent; isUpwards: boolean }>({ isUpwards: false });
  const recordTurn = (event: ScrollEvent) => {
    const { event: before = event, isUpwards } = last.current;
    const distance = event.nativeEvent.contentOffset.y - before.nativeEvent.contentOffset.y;
    last.current = { event, isUpwards: distance === 0 ? isUpwards : distance < 0 };
    if (last.current.isUpwards !== isUpwards) header.onScrollEndDrag(HEADER)(before);
  };

  return {
    scrollEventThrottle: 16,
    onScroll(event: ScrollEvent) {
      // The header also follows a list that runs on after the finger has left it.
      recordTurn(event);
      // What is selected stays in view.
      if (!listings.isMultiselectMode) header.onScroll(HEADER)(event);
      announce.call(event.nativeEvent.contentOffset);
    },
    onScrollEndDrag: header.onScrollEndDrag(HEADER),
  };
}
