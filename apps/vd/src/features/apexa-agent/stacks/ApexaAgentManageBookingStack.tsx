import { NotBuiltScreen } from '@vd/shell/navigation/NotBuiltScreen';
import { RouteStack } from '@vd/shell/navigation/RouteStack';
import { modal } from '@vd/shell/navigation/screenOptions';
import { APEXA_AGENT_MANAGE } from '../routes';
import { accountManagerRoute } from './accountManagerRoute';

interface Props {
  route: { params?: object };
  navigation: object;
}

export const ApexaAgentManageBookingStack = ({ route, navigation }: Props) => (
  <RouteStack
    initialRouteName={APEXA_AGENT_MANAGE}
    screenOptions={modal}
    routes={{
      [APEXA_AGENT_MANAGE]: {
        screen: NotBuiltScreen,
        initialParams: { ...route.params, parentNavigation: navigation },
      },
      ...accountManagerRoute,
    }}
  />
);
