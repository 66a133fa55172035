import { NotBuiltScreen } from '@vd/shell/navigation/NotBuiltScreen';
import { RouteStack } from '@vd/shell/navigation/RouteStack';
import { modal } from '@vd/shell/navigation/screenOptions';
import { APEXA_AGENT_BOOKING } from '../routes';
import { accountManagerRoute } from './accountManagerRoute';

export const ApexaAgentBookingStack = ({ route }: { route: { params?: object } }) => (
  <RouteStack
    initialRouteName={APEXA_AGENT_BOOKING}
    screenOptions={modal}
    routes={{
      [APEXA_AGENT_BOOKING]: { screen: NotBuiltScreen, initialParams: route.params },
      ...accountManagerRoute,
    }}
  />
);
