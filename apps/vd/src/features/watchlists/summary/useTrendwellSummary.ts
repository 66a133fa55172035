import { useGlobalSnackbar, useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { localeSingularOrMultiple } from '@vd/shell/utilities/text';
import { useEffect, useState } from 'react';
import { filterViewModelOf } from '../criteria/FilterViewModel';
import { forgetNewWatchlist } from '../lists/create/forgetNewWatchlist';
import type { NotificationFlags } from '../model/Watchlist';
import { createWatchlistServiceOf } from '../stores/CreateWatchlistService';
import { getIsBroadSearchCriteria } from './getIsBroadSearchCriteria';
import { openSRP } from './openSRP';

/** What has just been created, and what the agent wants to hear of it. The caller observes. */
export function useTrendwellSummary() {
  const store = useStore();
  const service = createWatchlistServiceOf(store);
  const filterViewModel = filterViewModelOf(store);
  const { formatMessage, locale } = useLocalize();
  const snackbar = useGlobalSnackbar();
  const [notifyOn, setNotifyOn] = useState(service.notifyOn);
  const { listingsFound: count, selectionCriteriaText } = service;
  const found =
    count !== undefined &&
    formatMessage(
      { id: localeSingularOrMultiple('trendwell.listings_for', count) },
      { count: count.toLocaleString() },
    );

  // However the agent leaves.
  useEffect(() => () => forgetNewWatchlist(store), [store]);

  return {
    loading: service.fetchInfo.loading,
    watchlistName: service.watchlistName,
    watchlistDescription: found ? `${found} ${selectionCriteriaText}` : selectionCriteriaText,
    showHighFreq: getIsBroadSearchCriteria(count),
    notifyOn,

    openSearchResults: () =>
      openSRP(locale, {
        ...filterViewModel.getSelectionCriteriaForListing(),
        _freetextDisplay: filterViewModel.searchCriteria.autoSuggestionItem?.displayText,
      }),

    /** Shows the change at once, and takes it back when the service does not know of it. */
    async toggle(kind: keyof NotificationFlags) {
      const flip = (flags: NotificationFlags) => ({ ...flags, [kind]: !flags[kind] });
      const next = flip(notifyOn);
      setNotifyOn(next);
      if (await service.updateWatchlistNotifications(service.watchlistId, next)) return;
      setNotifyOn(flip);
      snackbar.show({
        message: formatMessage({ id: 'generic.error.msg' }),
        duration: snackbar.DURATIONS.DurationLong,
      });
    },
  };
}
