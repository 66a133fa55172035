import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { useVisit } from './useVisit';

const Stack = createNativeStackNavigator();
const container = createNavigationContainerRef<ParamListBase>();
const onVisit = jest.fn();

function List() {
  useVisit(onVisit);
  return null;
}

const Details = () => null;

test('an agent visits a screen at first, from another one, and back from another app', async () => {
  const follow = jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove: () => {} });
  const leaveAndReturn = () =>
    act(async () => {
      for (const state of ['background', 'active'] as const) {
        for (const [, listener] of follow.mock.calls) listener(state);
      }
    });
  render(
    <NavigationContainer ref={container}>
      <Stack.Navigator>
        <Stack.Screen name="list" component={List} />
        <Stack.Screen name="details" component={Details} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  expect(onVisit).toHaveBeenCalledTimes(1);
  await leaveAndReturn();
  expect(onVisit).toHaveBeenCalledTimes(2);

  await act(async () => container.navigate('details'));
  await leaveAndReturn(); // to the other screen
  expect(onVisit).toHaveBeenCalledTimes(2);
  await act(async () => container.goBack());
  expect(onVisit).toHaveBeenCalledTimes(3);
});
