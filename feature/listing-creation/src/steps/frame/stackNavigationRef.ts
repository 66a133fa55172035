import type { NavigationProp } from '@react-navigation/native';
import type { Screen } from '../../core/Screen';

/** The routes of the wizard. The save screen goes on to its destination. */
export type WizardRoutes = { [Route in Screen]: { destination?: Screen } | undefined };

/** The wizard's stack, for what lies beside its screens. The header of the stack sets it. */
export const stackNavigationRef: { current: NavigationProp<WizardRoutes> | null } = {
  current: null,
};
