import { SheetProvider } from '@core/sheets';
import { OverScreens } from '@core/sheets/OverScreens';
import {
  createNavigationContainerRef,
  NavigationContainer,
  StackActions,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'jotai';
import { useState } from 'react';
import { Text } from 'react-native';
import { openWizard } from '../../../kit/frame/testing/openWizard';
import { HostShellContext } from './HostShellContext';
import { useFeedbackPrompt } from './useFeedbackPrompt';

const Stack = createNativeStackNavigator();
const app = createNavigationContainerRef();
const wait = (time: number) => act(async () => jest.advanceTimersByTime(time));

let isAsked: boolean;
const host = {
  showAlert(_: object, until?: Promise<void>) {
    isAsked = true;
    until?.then(() => {
      isAsked = false;
    });
  },
  openFeedbackForm() {},
};

function Listings() {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Text onPress={() => setOpen(true)}>Menu</Text>
      {isOpen && <OverScreens>{null}</OverScreens>}
    </>
  );
}

function Wizard() {
  const ask = useFeedbackPrompt();
  const leave = () => {
    app.goBack();
    ask();
  };
  return <Text onPress={leave}>Post</Text>;
}

const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));

/** The agent has just posted a listing, and is back at the others. */
async function post() {
  const { store } = await openWizard({ listingId: 5 });
  jest.useFakeTimers();
  isAsked = false;
  render(
    <Provider store={store}>
      <HostShellContext value={host}>
        <SheetProvider>
          <NavigationContainer ref={app}>
            <Stack.Navigator>
              <Stack.Screen name="Listings" component={Listings} />
              <Stack.Screen name="Wizard" component={Wizard} />
              <Stack.Screen name="Boost">{() => null}</Stack.Screen>
            </Stack.Navigator>
          </NavigationContainer>
        </SheetProvider>
      </HostShellContext>
    </Provider>,
  );
  await act(async () => app.dispatch(StackActions.push('Wizard')));
  await press('Post');
}

afterEach(() => jest.useRealTimers());

test.each([
  ['a menu', () => press('Menu')],
  ['another page', () => act(async () => app.dispatch(StackActions.push('Boost')))],
])('who opens %s is not asked how it went, or no longer', async (_, open) => {
  await post();
  await wait(5000);
  expect(isAsked).toBe(true);
  await open();
  expect(isAsked).toBe(false);
  screen.unmount();

  await post();
  await open();
  await wait(5000);
  expect(isAsked).toBe(false);
});
