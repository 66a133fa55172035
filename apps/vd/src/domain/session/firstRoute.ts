import { Config } from '@core/env';
import { Countries } from '@vd/base/constants/markets';
import { DEBUG_MODE, LOGIN_STACK, MAIN_MODALS, ONBOARDING } from '@vd/base/navigation/routes';
import type { AppStore } from '@vd/domain/AppStore';

export const isInternal = () => Config.FLAVOR === 'internal';
export const hasOnboarding = () => Config.COUNTRY !== Countries.Sg;

/** Where the app begins: with the tabs, unless the agent has to log in or is new to it. */
export function firstRoute({ auth, appState }: Pick<AppStore, 'auth' | 'appState'>) {
  if (!auth.data?.accessToken) return isInternal() ? DEBUG_MODE : LOGIN_STACK;
  const isNew = appState.isNewInstall && !appState.isAutomationMode;
  return isNew && hasOnboarding() ? ONBOARDING : MAIN_MODALS;
}
