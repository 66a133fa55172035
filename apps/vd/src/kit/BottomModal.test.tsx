import { SheetProvider, SheetScrollView } from '@core/sheets';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { BottomModalViewProps } from '@vd/kit/BottomModalView';
import { BottomModalView } from '@vd/kit/BottomModalView';
import type { ReactNode } from 'react';
import { BackHandler, Text, View } from 'react-native';

const calls = { onDismiss: jest.fn(), onBackButtonPress: jest.fn(), onClosePress: jest.fn() };

let goBack: (() => unknown) | undefined;
const removeListener = jest.fn(() => {
  goBack = undefined;
});

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, handler) => {
    goBack = () => handler({ type: 'hardwareBackPress', timeStamp: 0 });
    return { remove: removeListener };
  });
});
afterEach(() => jest.useRealTimers());

const app = (children: ReactNode) => <SheetProvider>{children}</SheetProvider>;
const sheetOf = (props?: Partial<BottomModalViewProps>) => (
  <BottomModalView isVisible title="Adjust the price" testID="content" {...calls} {...props} />
);
const sheet = (props: Partial<BottomModalViewProps>) => app(sheetOf(props));
const show = (props: Partial<BottomModalViewProps> = {}) => screen.rerender(sheet(props));

/** What a phone measures, without which a sheet does not move. */
const settle = () => {
  for (const view of screen.UNSAFE_root.findAll(
    ({ type, props }) => Object(type) !== type && props.onLayout,
  )) {
    const height = view.props.testID === 'content' ? 200 : 800;
    fireEvent(view, 'layout', { nativeEvent: { layout: { height } } });
  }
  act(() => jest.advanceTimersByTime(1000));
};
const title = () => screen.queryByText('Adjust the price');

test('a sheet opens and closes with its flag', () => {
  render(sheet({ isVisible: false }));
  expect(title()).toBeNull();

  for (const round of [1, 2]) {
    show();
    settle();
    fireEvent.press(screen.getByRole('button', { name: 'Close' }));
    expect(calls.onClosePress).toHaveBeenCalledTimes(round);
    expect(title()).toBeOnTheScreen();

    show({ isVisible: false });
    settle();
    expect(title()).toBeNull();
    expect(calls.onDismiss).toHaveBeenCalledTimes(round);
  }
});

test('the back button closes an open sheet and nothing else', () => {
  render(sheet({}));
  settle();
  show({ title: 'Adjust the price' });
  expect(BackHandler.addEventListener).toHaveBeenCalledTimes(1);

  act(() => expect(goBack?.()).toBe(true));
  settle();

  expect(title()).toBeNull();
  expect(calls.onBackButtonPress).toHaveBeenCalledTimes(1);
  expect(calls.onDismiss).toHaveBeenCalledTimes(1);
  expect(goBack).toBeUndefined();

  // It opens again only when the flag does.
  show();
  expect(title()).toBeNull();
  show({ isVisible: false });
  show();
  expect(title()).toBeOnTheScreen();
});

test('a sheet that is closed before it has opened goes away again', () => {
  render(sheet({}));
  show({ isVisible: false });
  settle(); // up
  settle(); // and down
  expect(title()).toBeNull();
});

test('a screen that goes away takes its open sheet and the back listener with it', () => {
  render(sheet({}));
  settle();
  screen.rerender(app(null));
  expect(title()).toBeNull();
  expect(goBack).toBeUndefined();
});

test('a sheet is there with its screen alone, and has closed when another one opened meanwhile', () => {
  const container = createNavigationContainerRef<Record<'List' | 'News', undefined>>();
  const Stack = createNativeStackNavigator();
  const open = (props?: Partial<BottomModalViewProps>) =>
    app(
      <NavigationContainer ref={container}>
        <Stack.Navigator>
          <Stack.Screen name="List">{() => sheetOf(props)}</Stack.Screen>
          <Stack.Screen name="News" component={View} />
        </Stack.Navigator>
      </NavigationContainer>,
    );
  const { rerender } = render(open());
  settle();
  act(() => container.navigate('News'));
  expect(title()).toBeNull();

  act(() => container.goBack());
  expect(title()).toBeOnTheScreen();
  expect(calls.onDismiss).not.toHaveBeenCalled();

  settle();
  rerender(open({ isVisible: false }));
  act(() => container.navigate('News'));
  expect(calls.onDismiss).toHaveBeenCalledTimes(1);
});

test.each([
  [300, false],
  [900, true],
])('a content of %i in a room of 400 scrolls: %s', (length, scrolls) => {
  render(
    <SheetScrollView>
      <Text>Terms</Text>
    </SheetScrollView>,
  );
  const content = screen.getByText('Terms');
  fireEvent(content, 'layout', { nativeEvent: { layout: { height: 400 } } });
  fireEvent(content, 'contentSizeChange', 360, length);

  expect(screen.root).toHaveProp('scrollEnabled', scrolls);
});
