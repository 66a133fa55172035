import { lazyScreen } from '@core/navigation';
import { RouteStack } from '@vd/shell/navigation/RouteStack';
import type { OptionsContext } from '@vd/shell/navigation/Routes';
import { modal, modalPage } from '@vd/shell/navigation/screenOptions';
import { APEXA_AGENT_BOOKING } from '../routes';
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
