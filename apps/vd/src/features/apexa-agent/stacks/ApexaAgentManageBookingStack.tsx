import { lazyScreen } from '@core/navigation';
import { RouteStack } from '@vd/shell/navigation/RouteStack';
import { modal } from '@vd/shell/navigation/screenOptions';
import { APEXA_AGENT_MANAGE } from '../routes';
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
