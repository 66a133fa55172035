import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { useNewLeads } from '../new-leads/useNewLeads';
import type { LeadRow } from './rowsOf';

export type News = ReturnType<typeof useNewLeads>;

/** How far down the newest lead is still in view. */
const nearTop = 40;
/** How long an agent is told of a lead that is in view anyway, in milliseconds. */
const duration = 5000;

/**
 * Lets new leads appear at the top at once, but moves nothing under a finger, nor under an agent who
 * reads further down. The prompt leads to them.
 */
export function useArrivals(
  listRef: RefObject<FlashListRef<LeadRow> | null>,
  rows: LeadRow[],
  { isPromptVisible, hidePrompt }: News,
) {
  const isAtTop = useRef(true);
  const [isTouched, setTouched] = useState(false);
  const steadyRows = useRef(rows);
  if (!isTouched) steadyRows.current = rows;

  const announce = useEffectEvent(() => {
    if (!isAtTop.current) return undefined;
    // The first lead of a day comes with a section of its own, above all that is in view.
    listRef.current?.scrollToOffset({ offset: 0, animated: false });
    const timeout = setTimeout(hidePrompt, duration);
    return () => clearTimeout(timeout);
  });
  useEffect(() => (isPromptVisible ? announce() : undefined), [isPromptVisible]);

  return {
    rows: steadyRows.current,
    showNewest() {
      hidePrompt();
      // On a long way up, the list breaks an animation off.
      listRef.current?.scrollToOffset({ offset: 0, animated: false });
    },
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const wasAtTop = isAtTop.current;
      isAtTop.current = nativeEvent.contentOffset.y <= nearTop;
      if (isAtTop.current && !wasAtTop && isPromptVisible) hidePrompt();
    },
    touches: {
      onTouchStart: () => setTouched(isAtTop.current),
      onTouchEnd: () => setTouched(false),
      onTouchCancel: () => setTouched(false),
    },
  };
}
