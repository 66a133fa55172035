import { useCallback, useEffect, useRef, useState } from 'react';
import type { FlatList, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** A list that has told nothing for so many milliseconds is at rest. */
const REST = 100;

type Paging = { totalCount: number; width: number; initialIndex: number; loop: boolean };

/** Keeps the page on show and the list in step, whichever of the two moves first. */
export function usePaging({ totalCount, width, initialIndex, loop }: Paging) {
  const list = useRef<FlatList>(null);
  const [page, setPage] = useState(initialIndex);
  const currentIndex = Math.min(page, Math.max(totalCount - 1, 0));

  const shown = useRef(initialIndex);
  const show = useCallback((next: number) => {
    shown.current = next;
    setPage(next);
  }, []);

  useEffect(() => {
    list.current?.scrollToOffset({ offset: shown.current * width, animated: false });
  }, [width]);

  /** Whether the list is on its way to the page on show, past others that are not. */
  const isSent = useRef(false);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(rest.current), []);

  const followList = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const passed = Math.round(nativeEvent.contentOffset.x / width);
    if (!isSent.current) show(passed);
    clearTimeout(rest.current);
    rest.current = setTimeout(() => {
      isSent.current = false;
      show(passed);
    }, REST);
  };

  /** A finger on the list takes it over. */
  const release = () => {
    isSent.current = false;
  };

  const goTo = useCallback(
    (next: number) => {
      const isWithin = next >= 0 && next < totalCount;
      if (totalCount === 0 || (!isWithin && !loop)) return;
      isSent.current = true;
      show((next + totalCount) % totalCount);
      list.current?.scrollToOffset({ offset: shown.current * width, animated: isWithin });
    },
    [totalCount, width, loop, show],
  );
  const goToNext = useCallback(() => goTo(currentIndex + 1), [goTo, currentIndex]);
  const goToPrev = useCallback(() => goTo(currentIndex - 1), [goTo, currentIndex]);

  return { list, currentIndex, goTo, goToNext, goToPrev, followList, release };
}
