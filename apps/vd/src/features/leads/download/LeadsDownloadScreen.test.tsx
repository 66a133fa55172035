import { SheetProvider } from '@core/sheets';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { englishForSingapore } from '@vd/app/texts/loaders';
import { LocaleProvider } from '@vd/base/locale/LocaleProvider';
import type { AppStore } from '@vd/domain/AppStore';
import { StoreProvider } from '@vd/domain/StoreProvider';
import { launchWithAgent, sandbox } from '@vd/domain/testing/sandbox';
import { Text } from 'react-native';
import { LeadsDownloadScreen } from './LeadsDownloadScreen';

const Stack = createNativeStackNavigator();
const Leads = () => <Text>Your leads</Text>;

let store: AppStore;

beforeEach(async () => {
  await englishForSingapore();
  store = await launchWithAgent();
  render(
    <StoreProvider value={store}>
      <LocaleProvider>
        <SheetProvider>
          <NavigationContainer
            initialState={{ routes: [{ name: 'Leads' }, { name: 'Download' }], index: 1 }}
          >
            <Stack.Navigator screenOptions={{ headerShown: false }}>
              <Stack.Screen name="Leads" component={Leads} />
              <Stack.Screen name="Download" component={LeadsDownloadScreen} />
            </Stack.Navigator>
          </NavigationContainer>
        </SheetProvider>
      </LocaleProvider>
    </StoreProvider>,
  );
});

const press = (role: string, name: string) => fireEvent.press(screen.getByRole(role, { name }));

test.each([
  ['a link', 200],
  ['an error', 500],
])('the agent chooses leads, gets %s and is back at the list', async (_, status) => {
  if (status !== 200) sandbox.faults.order({ request: '/download-link', status });
  press('radio', 'Excel');
  press('combobox', 'Date range');
  press('radio', 'Past 30 days');
  press('button', 'Close');
  expect(screen.getByDisplayValue('Past 30 days')).toBeOnTheScreen();

  press('button', 'Generate download link');

  await waitFor(() => expect(screen.getByText('Your leads')).toBeVisible());
  expect(sandbox.requests.map(({ line, body }) => [line.split('?')[0], body])).toEqual([
    [
      'POST /lead-management/v2/lead-management/download-link',
      expect.stringMatching(/"xlsx".*"AGENT_LISTING,AGENT_PROFILE"/),
    ],
  ]);
  expect(store.downloadLeadsService.downloadAlertState).toMatchObject({
    type: status === 200 ? 'success' : 'error',
  });
});
