import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { Keyboard, type KeyboardEvent, Platform } from 'react-native';
import { Form } from './Form';

const Stack = createNativeStackNavigator();

test('on Android a form asks for room while the keyboard shows', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  let move = (_: number) => {};
  jest.spyOn(Keyboard, 'addListener').mockImplementation((_, listener) => {
    move = (height) =>
      act(() =>
        listener({
          duration: 250,
          endCoordinates: { height, screenY: height ? 400 : 5000 },
        } as KeyboardEvent),
      );
    return { remove: jest.fn() } as never;
  });
  const request = jest.fn();
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="form">
          {() => <Form onImageVisibilityChangeRequested={request} />}
        </Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  expect(request).not.toHaveBeenCalled();

  for (const height of [300, 350, 0]) move(height);

  expect(request.mock.calls).toEqual([[false], [true]]);
});
