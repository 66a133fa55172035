import { SheetProvider } from '@core/sheets';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { isInDoubtAtom } from '../draft/savedListingAtom';
import { openWizard } from '../kit/frame/testing/openWizard';
import { showInWizard } from '../kit/frame/testing/showInWizard';
import { LeaveGuard } from './LeaveGuard';
import { isSavingAtom } from './saving/saveListing';

const Stack = createNativeStackNavigator<{
  leads: undefined;
  list: undefined;
  wizard: undefined;
}>();

test.each([
  ['is left once it is saved', true, ['leads', 'list']],
  ['stays where it could not be saved', false, ['leads', 'list', 'wizard']],
])('a listing that somebody wants to leave during its save %s', async (_, isSaved, routes) => {
  const wizard = await openWizard();
  const { store } = wizard;
  const container = createNavigationContainerRef();
  store.set(isSavingAtom, true);
  store.set(isInDoubtAtom, true);
  await showInWizard(
    wizard,
    <NavigationContainer
      ref={container}
      initialState={{ routes: [{ name: 'leads' }, { name: 'list' }, { name: 'wizard' }] }}
    >
      <SheetProvider>
        <Stack.Navigator>
          <Stack.Screen name="leads">{() => <Text>Leads</Text>}</Stack.Screen>
          <Stack.Screen name="list">{() => <Text>Listings</Text>}</Stack.Screen>
          <Stack.Screen name="wizard" component={LeaveGuard} />
        </Stack.Navigator>
      </SheetProvider>
    </NavigationContainer>,
  );
  act(() => container.goBack());
  await screen.findByText(/still being saved/);

  act(() => {
    store.set(isSavingAtom, false);
    store.set(isInDoubtAtom, !isSaved);
  });
  await waitFor(() => expect(screen.queryByText(/still being saved/)).toBeNull());
  expect(container.getRootState()?.routes.map(({ name }) => name)).toEqual(routes);
});
