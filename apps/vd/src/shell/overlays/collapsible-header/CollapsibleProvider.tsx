import { type PropsWithChildren, useMemo, useState } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import { type CollapsibleHeader, collapsibleContext } from './collapsibleContext';
import { HeaderSlot } from './HeaderSlot';

/** Holds the headers of the main tabs, which stay as they are while the agent is elsewhere. */
export function CollapsibleProvider({ children }: PropsWithChildren) {
  const [changes, setChanges] = useState(0);
  const [slots] = useState(() => {
    const create = () => new HeaderSlot(() => setChanges((count) => count + 1));
    return [create(), create(), create(), create()] as const;
  });
  const [headerHeight, setHeaderHeight] = useState(0);
  const [labelHeight, setLabelHeight] = useState(0);
  const tabsPosition = useSharedValue(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a header that comes or goes makes a new value
  const value = useMemo<CollapsibleHeader>(
    () => ({
      tabsPosition,
      onScroll: (index) => slots[index].onScroll,
      isVisible: (index) => slots[index].isVisible,
      setVisible: (index, isVisible) => slots[index].setVisible(isVisible),
      onScrollEndDrag: (index) => slots[index].onScrollEndDrag,
      animation: (index) => slots[index].animation,
      animate: (index, target) => slots[index].animate(target),
      headerHeight,
      setHeaderHeight,
      labelHeight,
      setLabelHeight,
    }),
    [changes, headerHeight, labelHeight, slots, tabsPosition],
  );

  return <collapsibleContext.Provider value={value}>{children}</collapsibleContext.Provider>;
}
