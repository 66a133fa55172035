import { useState } from 'react';
import type { TabsState } from './TabsContext';

/** Where the tabs of one bar stand. */
export function useTabsPosition() {
  const [positions] = useState(() => {
    const tabsPosition: TabsState['tabsPosition'] = {};
    const registerTab: TabsState['registerTab'] = (id, position) => {
      tabsPosition[id] = position;
    };
    return { tabsPosition, registerTab };
  });
  return positions;
}
