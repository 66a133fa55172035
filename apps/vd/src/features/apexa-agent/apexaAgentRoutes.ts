import { NotBuiltScreen } from '@vd/shell/navigation/NotBuiltScreen';
import type { FeatureRoutes } from '@vd/shell/navigation/Routes';
import {
  APEXA_AGENT_ACCOUNT_MANAGER,
  APEXA_AGENT_BOOKING_CONFIRM,
  APEXA_AGENT_BOOKING_STACK,
  APEXA_AGENT_CONFIRM_AUTHORISATION,
  APEXA_AGENT_MANAGE_STACK,
  APEXA_AGENT_ONBOARDING_STACK,
} from './routes';

export const apexaAgentRoutes: FeatureRoutes = {
  modals: {
    [APEXA_AGENT_ACCOUNT_MANAGER]: { screen: NotBuiltScreen },
  },
  main: {
    [APEXA_AGENT_BOOKING_STACK]: { screen: NotBuiltScreen },
    [APEXA_AGENT_MANAGE_STACK]: { screen: NotBuiltScreen },
    [APEXA_AGENT_ONBOARDING_STACK]: { screen: NotBuiltScreen },
    [APEXA_AGENT_BOOKING_CONFIRM]: { screen: NotBuiltScreen },
    [APEXA_AGENT_CONFIRM_AUTHORISATION]: { screen: NotBuiltScreen },
  },
};
