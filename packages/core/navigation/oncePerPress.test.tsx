import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
  useNavigation,
  usePreventRemove,
} from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationProp,
} from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Button } from 'react-native';
import { oncePerPress } from './oncePerPress';

const Stack = createNativeStackNavigator();
const container = createNavigationContainerRef<ParamListBase>();
const names = () => container.getRootState()?.routes.map(({ name }) => name);

const Page = () => {
  const navigation = useNavigation<NativeStackNavigationProp<ParamListBase>>();
  return (
    <>
      <Button title="Back" onPress={() => navigation.goBack()} />
      <Button title="Help" onPress={() => navigation.push('help')} />
    </>
  );
};
/** Holds up whoever leaves it, and lets him go at once. */
const Form = () => {
  const navigation = useNavigation();
  usePreventRemove(true, ({ data }) => navigation.dispatch(data.action));
  return <Page />;
};
const Inner = () => (
  <Stack.Navigator>
    <Stack.Screen name="first" component={Page} />
  </Stack.Navigator>
);

const open = (...routes: string[]) =>
  render(
    <NavigationContainer
      ref={container}
      initialState={{ routes: routes.map((name) => ({ name })) }}
    >
      <Stack.Navigator UNSTABLE_router={oncePerPress} screenOptions={{ headerShown: false }}>
        <Stack.Screen name="home" component={Page} />
        <Stack.Screen name="list" component={Page} />
        <Stack.Screen name="help" component={Page} />
        <Stack.Screen name="flow" component={Inner} />
        <Stack.Screen name="form" component={Form} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
/** Presses the button of the screen in front as often as said, before anything can change. */
const press = (title: string, times = 1) => {
  const button = screen.getByText(title);
  return act(async () => {
    for (let time = 0; time < times; time++) fireEvent.press(button);
  });
};

test.each([
  ['Back', ['home', 'list', 'help'], ['home', 'list']],
  ['Back', ['home', 'list', 'flow'], ['home', 'list']],
  ['Back', ['home', 'list', 'form'], ['home', 'list']],
  ['Help', ['home', 'list'], ['home', 'list', 'help']],
  ['Help', ['home', 'flow'], ['home', 'flow', 'help']],
])('%s, pressed twice before %j has changed, leads to %j', async (title, before, after) => {
  await open(...before);
  await press(title, 2);
  expect(names()).toEqual(after);
});

test('a screen can open another of its kind, and each is left by a press of its own', async () => {
  await open('home', 'help');
  await press('Help');
  expect(names()).toEqual(['home', 'help', 'help']);
  await press('Back');
  await press('Back');
  expect(names()).toEqual(['home']);
});
