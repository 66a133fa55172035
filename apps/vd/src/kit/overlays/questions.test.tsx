import { AgentScope } from '@core/lifecycle';
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useAlertDialog } from '@vd/base/overlays/overlays';
import { Button } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { AlertDialogProvider } from './alert-dialog/AlertDialogProvider';

const Stack = createNativeStackNavigator();
const container = createNavigationContainerRef<ParamListBase>();
const Message = () => null;
/** A notification replaces it, with all that is open within. */
const Main = () => (
  <Stack.Navigator>
    <Stack.Screen name="campaign" component={Campaign} />
    <Stack.Screen name="message" component={Message} />
  </Stack.Navigator>
);

function Campaign() {
  const { show } = useAlertDialog();
  const ask = (title: string, ...answers: string[]) =>
    show({ title, buttons: answers.map((text) => ({ text })) });
  return (
    <>
      <Button title="Start" onPress={() => ask('Start campaign?', 'Cancel', 'Confirm')} />
      <Button title="End" onPress={() => ask('It has ended.', 'OK')} />
    </>
  );
}

const mainWith = (name: string) => ({ routes: [{ name: 'main', state: { routes: [{ name }] } }] });

test.each([
  ['its screen', () => act(() => container.navigate('message'))],
  ['all screens', () => act(() => container.resetRoot(mainWith('message')))],
  ['its agent', () => act(() => AgentScope.empty())],
])('a question goes with %s, a message stays', async (_, leave) => {
  render(
    <AlertDialogProvider>
      <NavigationContainer ref={container}>
        <Stack.Navigator>
          <Stack.Screen name="main" component={Main} />
        </Stack.Navigator>
      </NavigationContainer>
    </AlertDialogProvider>,
  );
  fireEvent.press(screen.getByText('Start'));
  expect(await screen.findByText('Start campaign?')).toBeVisible();
  await leave();
  await waitFor(() => expect(screen.queryByText('Start campaign?')).toBeNull());

  act(() => container.resetRoot(mainWith('campaign')));
  fireEvent.press(screen.getByText('End'));
  expect(await screen.findByText('It has ended.')).toBeVisible();
  await leave();
  expect(screen.getByText('It has ended.')).toBeVisible();
});

test('the answers stand above the buttons of the phone', async () => {
  const frame = { x: 0, y: 0, width: 360, height: 640 };
  render(
    <SafeAreaProvider
      initialMetrics={{ frame, insets: { top: 24, right: 0, bottom: 48, left: 0 } }}
    >
      <AlertDialogProvider>
        <Campaign />
      </AlertDialogProvider>
    </SafeAreaProvider>,
  );
  fireEvent.press(screen.getByText('Start'));

  const question = await screen.findByTestId('test-alert-dialog-container');
  expect(question).toHaveStyle({ paddingBottom: 60 });
});
