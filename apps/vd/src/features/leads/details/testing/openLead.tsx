import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act } from '@testing-library/react-native';
import { renderInApp, sendEvent } from '@vd/app/testing/renderInApp';
import { LEADS, LEADS_DETAIL } from '@vd/base/navigation/routes';
import { launchWithAgent, sandbox } from '@vd/domain/testing/sandbox';
import { AppState, Text } from 'react-native';
import { leadsOfAgent, type Lead as SandboxLead } from '../../../../../../../sandbox/data/leads';
import { LeadsDetailStack } from '../LeadsDetailStack';

const Stack = createNativeStackNavigator();
const Leads = () => <Text>Your leads</Text>;

export { sendEvent };

export const navigator = createNavigationContainerRef();

/** A lead of the agent, changed as a test needs it. */
export function leadWith(changes: Partial<SandboxLead> = {}) {
  const { world } = sandbox;
  const lead = leadsOfAgent(world, world.agents[0]?.user.agentId ?? 0).find(
    ({ listing }) => listing?.status === 'ACT',
  );
  if (!lead) throw new Error('The sandbox has no lead of an active listing.');
  return Object.assign(
    lead,
    { consumerName: 'Hana Tan', isRead: false, isContacted: false },
    changes,
  );
}

/** The agent turns to another app, such as one for calls, and comes back. */
export const comeBack = () =>
  act(async () => {
    for (const [, change] of jest.mocked(AppState.addEventListener).mock.calls) {
      change('background');
      change('active');
    }
  });

/** Opens a lead over the list of leads. */
export async function openLead(leadId?: string) {
  jest.spyOn(AppState, 'addEventListener').mockClear();
  const store = await launchWithAgent();
  await store.leads.refreshLeads();
  sandbox.requests = [];
  jest.spyOn(console, 'warn').mockImplementation(); // of a route that has the name of its stack
  const routes = [{ name: LEADS }, { name: LEADS_DETAIL, params: { leadId } }];
  await renderInApp(
    store,
    <NavigationContainer ref={navigator} initialState={{ routes, index: 1 }}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name={LEADS} component={Leads} />
        <Stack.Screen name={LEADS_DETAIL} component={LeadsDetailStack} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  return store;
}
