import type { FlashListRef } from '@shopify/flash-list';
import { useCollapsibleHeader } from '@vd/shell/overlays/collapsible-header';
import { type RefObject, useLayoutEffect } from 'react';
import type { ScrollView } from 'react-native';
import { useAnimatedRef, useAnimatedStyle, useScrollOffset } from 'react-native-reanimated';

/** The header of the leads among those of the main tabs. */
export const LEADS_HEADER = 3;

/** At least so high. */
export const HEADER_HEIGHT = 88;

/** Lets the header leave with the leads on the way down, and come back on the way up. */
export function useCollapsingHeader<Row>(
  listRef: RefObject<FlashListRef<Row> | null>,
  isListDrawn: boolean,
) {
  const collapsible = useCollapsibleHeader();
  const shown = collapsible.animation(LEADS_HEADER);

  const scrollView = useAnimatedRef<ScrollView>();
  useLayoutEffect(() => {
    const view = isListDrawn && listRef.current?.getNativeScrollRef();
    if (view) scrollView(view);
  }, [listRef, scrollView, isListDrawn]);
  const offset = useScrollOffset(isListDrawn ? scrollView : null);

  // It never goes further than the leads, so that no gap opens above the first one.
  const place = useAnimatedStyle(() => {
    const hidden = Math.min((1 - shown.value) * HEADER_HEIGHT, Math.max(0, offset.value));
    return { transform: [{ translateY: -hidden }] };
  });

  return { collapsible, place };
}
