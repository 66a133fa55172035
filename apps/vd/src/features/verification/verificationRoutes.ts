import { lazyScreen } from '@core/navigation';
import type { FeatureRoutes } from '@vd/shell/navigation/Routes';
import { modal } from '@vd/shell/navigation/screenOptions';
import { AGENT_VERIFICATION, LISTING_VERIFICATION } from './routes';

export const verificationRoutes: FeatureRoutes = {
  main: {
    [AGENT_VERIFICATION]: {
      screen: lazyScreen(
        async () => (await import('./agent/VerifiedAgentStack')).VerifiedAgentStack,
      ),
      options: modal,
    },
    [LISTING_VERIFICATION]: {
      screen: lazyScreen(
        async () => (await import('./listing/VerifiedListingStack')).VerifiedListingStack,
      ),
      options: modal,
    },
  },
};
