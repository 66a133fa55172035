import { initializeI18n, registerNamespace } from '@core/i18n';
import { NoticeHost } from '@core/notices';
import { SheetHost } from '@core/sheets';
import { GatewayProvider } from '@core/sheets/GatewayProvider';
import {
  createNavigationContainerRef,
  NavigationContainer,
  type RouteProp,
  useRoute,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderAsync } from '@testing-library/react-native';
import { type createStore, Provider } from 'jotai';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { AgentsTranslation } from '../AgentsTranslation';
import { LoadingContainer } from '../kit/loading/LoadingContainer';
import { ToastContainer } from '../kit/toast/ToastContainer';
import { Screen } from '../Screen';

const mockTrack = jest.fn(async (..._event: unknown[]) => {});
jest.mock('@platform/analytics', () => ({ useSegmentClient: () => ({ track: mockTrack }) }));

/** What the feature has reported: the name of each event and what it says. */
export const track = mockTrack;

/** Leads the agent elsewhere, as a message does. */
export const navigation = createNavigationContainerRef();

const Stack = createNativeStackNavigator();

/** Stands for every other screen, and says how it was opened. */
function Elsewhere() {
  const { name, params } = useRoute<RouteProp<Record<string, object | undefined>>>();
  return <Text>{`${name} ${JSON.stringify(params ?? {})}`}</Text>;
}

/** Renders a part of the feature as a screen above another, with what the feature gives to all. */
export async function showInProfile(
  store: ReturnType<typeof createStore>,
  part: ReactNode,
  params?: object,
) {
  track.mockClear();
  await initializeI18n('en-SG');
  await registerNamespace(AgentsTranslation.namespace, new AgentsTranslation().resource());
  await renderAsync(
    <Provider store={store}>
      <GatewayProvider>
        <SheetHost>
          <NavigationContainer
            ref={navigation}
            initialState={{ index: 1, routes: [{ name: 'before' }, { name: 'here', params }] }}
          >
            <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
              <Stack.Screen name="before" component={Elsewhere} />
              <Stack.Screen name="here">{() => part}</Stack.Screen>
              {Object.values(Screen).map((name) => (
                <Stack.Screen key={name} name={name} component={Elsewhere} />
              ))}
            </Stack.Navigator>
          </NavigationContainer>
        </SheetHost>
        <NoticeHost />
        <ToastContainer />
        <LoadingContainer />
      </GatewayProvider>
    </Provider>,
  );
}
