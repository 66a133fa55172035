import { NOOP } from '@vd/base/constants/defaults';
import { useContext, useSyncExternalStore } from 'react';
import { makeMutable } from 'react-native-reanimated';
import { type CollapsibleHeader, CollapsibleHeaders } from './CollapsibleHeaders';
import { collapsibleContext } from './collapsibleContext';

/** Without a provider no header is ever hidden. */
const fixedHeader: CollapsibleHeader = {
  tabsPosition: makeMutable(0),
  onScroll: () => NOOP,
  isVisible: () => true,
  setVisible: NOOP,
  onScrollEndDrag: () => NOOP,
  animation: () => makeMutable(1),
  animate: NOOP,
  headerHeight: 0,
  setHeaderHeight: NOOP,
  labelHeight: 0,
  setLabelHeight: NOOP,
};
const fixedHeaders = { get: () => fixedHeader, subscribe: () => NOOP };

/** The first use creates the headers: the animation library is not needed at the start. */
export function useCollapsibleHeader() {
  const kept = useContext(collapsibleContext);
  if (kept) kept.headers ??= new CollapsibleHeaders();
  const headers = kept?.headers ?? fixedHeaders;
  return useSyncExternalStore(headers.subscribe, headers.get);
}
