import type { AppStore } from '@vd/state/AppStore';
import { firstRoute } from './firstRoute';
import { startAt } from './startAt';

/** After a login: nothing that was shown to an earlier agent is left. */
export function openMainScreens(store: AppStore) {
  store.dashboard.clear();
  startAt(firstRoute(store));
}
