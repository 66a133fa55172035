import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useLayoutEffect } from 'react';
import type { ScrollView } from 'react-native';
import { type SharedValue, useAnimatedRef, useScrollOffset } from 'react-native-reanimated';

/** Tells how far a list is scrolled, without a detour through the script. */
export function useFollowedScroll<Row>(
  listRef: RefObject<FlashListRef<Row> | null>,
  offset: SharedValue<number>,
) {
  const scrollView = useAnimatedRef<ScrollView>();
  useLayoutEffect(() => {
    const view = listRef.current?.getNativeScrollRef();
    if (view) scrollView(view);
    return () => offset.set(0);
  }, [listRef, scrollView, offset]);
  useScrollOffset(scrollView, offset);
}
