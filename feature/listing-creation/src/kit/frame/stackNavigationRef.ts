import type { NavigationHelpers } from '@react-navigation/native';
import type { Screen } from '../../base/Screen';

/** The routes of the wizard. The save screen goes on to its destination. */
export type WizardRoutes = { [Route in Screen]: { destination?: Screen } | undefined };

/** The wizard's stack, for what lies beside its screens. The wizard sets it. */
export const stackNavigationRef: { current: NavigationHelpers<WizardRoutes> | null } = {
  current: null,
};
