import type { AppStore } from '@vd/domain/AppStore';
import { filterViewModelOf } from '../../criteria/FilterViewModel';
import { createWatchlistServiceOf } from '../../stores/CreateWatchlistService';

/** The next watchlist begins anew. */
export function forgetNewWatchlist(store: AppStore) {
  filterViewModelOf(store).resetAll();
  createWatchlistServiceOf(store).clear();
  store.agent.clear();
  store.searchOptions.clear();
}
