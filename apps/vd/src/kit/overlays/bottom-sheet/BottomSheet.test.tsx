import { GatewayProvider } from '@core/sheets/GatewayProvider';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type PropsWithChildren, useState } from 'react';
import { Text, View } from 'react-native';
import { BottomSheet } from './BottomSheet';
import { BottomSheetDestination } from './BottomSheetDestination';

const calls: string[] = [];
const settle = () => act(() => jest.advanceTimersByTime(500));
const sheet = (text: string) => screen.queryByText(text);

const Screen = ({ children }: PropsWithChildren) => (
  <GatewayProvider>
    <View testID="deep">{children}</View>
    <BottomSheetDestination />
  </GatewayProvider>
);

function Availability({ text, isOpen = true }: { text: string; isOpen?: boolean }) {
  const [isVisible, setVisible] = useState(isOpen);
  return (
    <>
      <Text onPress={() => setVisible(true)}>Open</Text>
      <BottomSheet
        isVisible={isVisible}
        onHideRequest={() => {
          calls.push('hide');
          setVisible(false);
        }}
        onAnimationEnd={() => calls.push('gone')}
      >
        <Text>{text}</Text>
      </BottomSheet>
    </>
  );
}

beforeEach(() => {
  jest.useFakeTimers();
  calls.length = 0;
});

test('a sheet shows over its screen, and goes once it has slid away', () => {
  render(<Availability text="Available?" />, { wrapper: Screen });
  expect(screen.getByTestId('deep')).not.toContainElement(sheet('Available?'));
  screen.rerender(<Availability text="Still available?" />);
  settle();
  expect(sheet('Still available?')).toBeVisible();

  fireEvent.press(screen.getByTestId('test-bottom-sheet-close-button'));
  expect(calls).toEqual(['hide']);
  expect(sheet('Still available?')).toBeTruthy();
  settle();
  expect(calls).toEqual(['hide', 'gone']);
  expect(sheet('Still available?')).toBeNull();
});

test('a sheet opened again while it slides away stays', () => {
  render(<Availability text="Available?" />, { wrapper: Screen });
  settle();
  fireEvent.press(screen.getByTestId('test-bottom-sheet-close-button'));
  act(() => jest.advanceTimersByTime(50));
  fireEvent.press(screen.getByText('Open'));
  settle();

  expect(sheet('Available?')).toBeVisible();
  expect(calls).toEqual(['hide']);
});

test('without a place for it a sheet is not shown', () => {
  render(<Availability text="Available?" />);

  expect(sheet('Available?')).toBeNull();
});
