import { NavigationService } from '@vd/base/navigation/NavigationService';
import type { AppStore } from '@vd/domain/AppStore';
import { firstRoute } from './firstRoute';

/** After a login: nothing that was shown to an earlier agent is left. */
export function openMainScreens(store: AppStore) {
  store.dashboard.clear();
  NavigationService.startWith(firstRoute(store));
}
