import { useDebounced } from '@vd/base/hooks/useDebounced';
import { useStore } from '@vd/domain/useStore';
import { useCollapsibleHeader } from '@vd/kit/collapsible-header/useCollapsibleHeader';
import { useLayoutEffect, useRef } from 'react';
import {
  DeviceEventEmitter,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
} from 'react-native';
import { type SharedValue, useAnimatedRef, useScrollOffset } from 'react-native-reanimated';
import type { ListRef } from './List';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** How far a list may move back before it counts as a change of direction: rows settle, too. */
const shake = 60;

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

  const turn = useRef({ y: 0, isUpwards: false });
  const recordTurn = (event: ScrollEvent) => {
    const { y } = event.nativeEvent.contentOffset;
    const { y: furthest, isUpwards } = turn.current;
    const distance = isUpwards ? y - furthest : furthest - y;
    if (distance <= 0) {
      turn.current.y = y;
    } else if (distance > shake) {
      turn.current = { y, isUpwards: !isUpwards };
      header.onScrollEndDrag(HEADER)(event);
    }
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
