import { lazyScreen } from '@core/navigation';
import type { OptionsContext } from '@vd/base/navigation/FeatureRoutes';
import { APEXA_AGENT_BOOKING } from '@vd/base/navigation/routes';
import { RouteStack } from '@vd/kit/navigation/RouteStack';
import { modal, modalPage } from '@vd/kit/navigation/screenOptions';
import { accountManagerRoute } from './accountManagerRoute';

const booking = {
  screen: lazyScreen(
    async () => (await import('../booking/ApexaAgentBookingScreen')).ApexaAgentBookingScreen,
  ),
  options: ({ formatMessage }: OptionsContext) => ({
    ...modalPage(),
    title: formatMessage({ id: 'apexa_agent.booking.header_title' }),
  }),
};

export const ApexaAgentBookingStack = ({ route }: { route: { params?: object } }) => (
  <RouteStack
    initialRouteName={APEXA_AGENT_BOOKING}
    screenOptions={modal}
    routes={{
      [APEXA_AGENT_BOOKING]: { ...booking, initialParams: route.params },
      ...accountManagerRoute,
    }}
  />
);
