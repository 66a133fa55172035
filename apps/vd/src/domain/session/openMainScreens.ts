import { startAt } from '@vd/base/navigation/startAt';
import type { AppStore } from '@vd/domain/AppStore';
import { firstRoute } from './firstRoute';

/** After a login: nothing that was shown to an earlier agent is left. */
export function openMainScreens(store: AppStore) {
  store.dashboard.clear();
  startAt(firstRoute(store));
}
