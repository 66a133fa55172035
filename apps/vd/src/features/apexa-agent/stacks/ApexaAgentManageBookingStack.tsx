import { lazyScreen } from '@core/navigation';
import { APEXA_AGENT_MANAGE } from '@vd/base/navigation/routes';
import { RouteStack } from '@vd/kit/navigation/RouteStack';
import { modal } from '@vd/kit/navigation/screenOptions';
import { accountManagerRoute } from './accountManagerRoute';

const screen = lazyScreen(
  async () =>
    (await import('../manage/ApexaAgentBookingManageScreen')).ApexaAgentBookingManageScreen,
);

export const ApexaAgentManageBookingStack = ({ route }: { route: { params?: object } }) => (
  <RouteStack
    initialRouteName={APEXA_AGENT_MANAGE}
    screenOptions={modal}
    routes={{
      [APEXA_AGENT_MANAGE]: { screen, initialParams: route.params },
      ...accountManagerRoute,
    }}
  />
);
