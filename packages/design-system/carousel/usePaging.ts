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

  /** In a loop the last page also stands before the first, and the first after the last. */
  const copies = loop && totalCount > 1 ? 1 : 0;
  const scrollTo = useCallback(
    (place: number, animated: boolean) =>
      list.current?.scrollToOffset({ offset: (place + copies) * width, animated }),
    [copies, width],
  );

  const shown = useRef(initialIndex);
  const show = useCallback((next: number) => {
    shown.current = next;
    setPage(next);
  }, []);

  useEffect(() => {
    scrollTo(shown.current, false);
  }, [scrollTo]);

  /** Without copies a pull over the end turns no page. */
  const pageAt = useCallback(
    (place: number) =>
      copies ? (place + totalCount) % totalCount : Math.max(0, Math.min(place, totalCount - 1)),
    [copies, totalCount],
  );
  /** Where the list stands or goes to, which may be a copy. */
  const place = useRef(initialIndex);
  /** Whether it is on its way to the page on show, past others that are not. */
  const isSent = useRef(false);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(rest.current), []);

  const followList = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const passed = Math.round(nativeEvent.contentOffset.x / width) - copies;
    if (!isSent.current) {
      place.current = passed;
      show(pageAt(passed));
    }
    clearTimeout(rest.current);
    rest.current = setTimeout(() => {
      isSent.current = false;
      place.current = pageAt(passed);
      show(place.current);
      if (place.current !== passed) scrollTo(place.current, false);
    }, REST);
  };

  /** A finger on the list takes it over. */
  const release = () => {
    isSent.current = false;
  };

  const goTo = useCallback(
    (next: number) => {
      const isWithin = next >= 0 && next < totalCount;
      if (totalCount < 2 || (!isWithin && !loop)) return;
      if (place.current !== pageAt(place.current)) scrollTo(shown.current, false);
      isSent.current = true;
      place.current = next;
      show(pageAt(next));
      scrollTo(next, true);
    },
    [totalCount, loop, pageAt, show, scrollTo],
  );
  const goToNext = useCallback(() => goTo(currentIndex + 1), [goTo, currentIndex]);
  const goToPrev = useCallback(() => goTo(currentIndex - 1), [goTo, currentIndex]);

  return { list, copies, currentIndex, goTo, goToNext, goToPrev, followList, release };
}
