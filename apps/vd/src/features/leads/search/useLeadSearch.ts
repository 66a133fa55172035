import { useIsFocused } from '@react-navigation/native';
import { useStore } from '@vd/shell/hooks';
import { useEffect, useRef } from 'react';

/** How long a pause in typing ends a search text, in milliseconds. */
const pause = 1000;

/** Looks for the typed text while the agent is on the screen; without one, all leads come back. */
export function useLeadSearch() {
  const { leads } = useStore();
  const isFocused = useIsFocused();
  const { searchText } = leads;
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const lastText = useRef<string>(undefined);

  useEffect(() => {
    if (!isFocused) return;
    clearTimeout(timer.current);
    const isBack = searchText === lastText.current;
    lastText.current = searchText;
    if (!searchText) {
      // Without a network, the leads would bring back the message that the agent has just closed.
      if (isBack) return;
      leads.clearSearch();
      leads.refreshLeads();
      return;
    }
    // It may end after the agent has left: the next visit finds its suggestions.
    timer.current = setTimeout(() => {
      if (leads.searchText) leads.search({ page: 1 });
    }, pause);
  }, [isFocused, searchText, leads]);

  // Nobody has chosen from the suggestions that the agent leaves behind.
  useEffect(
    () => () => {
      if (!leads.searchOptions.selectedTitle && leads.searchData.length > 0) leads.clearSearch();
    },
    [leads],
  );
}
