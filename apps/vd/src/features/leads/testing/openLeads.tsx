import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderInApp } from '@vd/app/testing/renderInApp';
import {
  LEAD_FILTER,
  LEADS,
  LEADS_DETAIL,
  LEADS_SEARCH,
  MAIN_MODALS,
  PACK_UPGRADE,
} from '@vd/base/navigation/routes';
import { launchWithAgent, sandbox } from '@vd/domain/testing/sandbox';
import { Text } from 'react-native';
import { LeadFilterScreen } from '../filters/LeadFilterScreen';
import { LeadsScreen } from '../list/LeadsScreen';
import { LeadsSearchScreen } from '../search/LeadsSearchScreen';

const Stack = createNativeStackNavigator();

export const navigator = createNavigationContainerRef();

/** Says where the agent has got to, and with what. */
const Elsewhere = ({ route }: { route: { name: string; params?: object } }) => (
  <Text>{`${route.name} ${JSON.stringify(route.params)}`}</Text>
);

const Modals = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name="Main" component={Elsewhere} />
    <Stack.Screen name={LEAD_FILTER} component={LeadFilterScreen} />
    <Stack.Screen name={LEADS_SEARCH} component={LeadsSearchScreen} />
  </Stack.Navigator>
);

/** Opens the list of leads, as a link with these parameters does. */
export async function openLeads(params?: object) {
  const store = await launchWithAgent();
  jest.spyOn(console, 'warn').mockImplementation(); // of a list that no phone has laid out
  await renderInApp(
    store,
    <NavigationContainer ref={navigator}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name={LEADS} component={LeadsScreen} initialParams={params} />
        <Stack.Screen name={LEADS_DETAIL} component={Elsewhere} />
        <Stack.Screen name={PACK_UPGRADE} component={Elsewhere} />
        <Stack.Screen name={MAIN_MODALS} component={Modals} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  return store;
}

/** What the app has asked the lead-management service at a path, the query or the body of each. */
export const asked = (path: string) =>
  sandbox.requests
    .filter(({ line }) => line.includes(`lead-management/${path}`))
    .map(({ line, body }) =>
      body ? JSON.parse(body) : Object.fromEntries(new URLSearchParams(line.split('?')[1])),
    );
