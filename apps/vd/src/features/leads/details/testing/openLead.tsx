import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render } from '@testing-library/react-native';
import { SheetProvider } from '@vd/kit/bottom-modal';
import { segmentAnalyticsContext } from '@vd/shell/analytics/segmentAnalyticsContext';
import { LocaleProvider } from '@vd/shell/locale';
import { GlobalAlertTesselProvider } from '@vd/shell/overlays/global-alert/GlobalAlertTesselProvider';
import { englishForSingapore } from '@vd/shell/texts/loaders';
import { StoreProvider } from '@vd/state';
import { launchWithAgent, sandbox } from '@vd/state/testing/sandbox';
import { Text } from 'react-native';
import { leadsOfAgent, type Lead as SandboxLead } from '../../../../../../../sandbox/data/leads';
import { LEADS, LEADS_DETAIL } from '../../routes';
import { LeadsDetailStack } from '../LeadsDetailStack';

const Stack = createNativeStackNavigator();
const Leads = () => <Text>Your leads</Text>;

/** What the app has counted, the newest first. */
export const sendEvent = jest.fn();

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

/** Opens a lead over the list of leads. */
export async function openLead(leadId?: string) {
  sendEvent.mockClear();
  await englishForSingapore();
  const store = await launchWithAgent();
  await store.leads.refreshLeads();
  sandbox.requests = [];
  jest.spyOn(console, 'warn').mockImplementation(); // of a route that has the name of its stack
  const routes = [{ name: LEADS }, { name: LEADS_DETAIL, params: { leadId } }];
  render(
    <StoreProvider value={store}>
      <LocaleProvider>
        <segmentAnalyticsContext.Provider value={{ sendEvent } as never}>
          <GlobalAlertTesselProvider>
            <SheetProvider>
              <NavigationContainer initialState={{ routes, index: 1 }}>
                <Stack.Navigator screenOptions={{ headerShown: false }}>
                  <Stack.Screen name={LEADS} component={Leads} />
                  <Stack.Screen name={LEADS_DETAIL} component={LeadsDetailStack} />
                </Stack.Navigator>
              </NavigationContainer>
            </SheetProvider>
          </GlobalAlertTesselProvider>
        </segmentAnalyticsContext.Provider>
      </LocaleProvider>
    </StoreProvider>,
  );
  return store;
}
