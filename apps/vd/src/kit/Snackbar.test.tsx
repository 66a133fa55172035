import { fireEvent, render, screen } from '@testing-library/react-native';
import { Snackbar } from '@vd/kit/Snackbar';
import type { PropsWithChildren } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

test('tapping the bar or its action runs the action', () => {
  const onActionPress = jest.fn();
  render(
    <Snackbar
      visible
      id="bar"
      message={() => 'You are offline'}
      actionText="Refresh"
      onActionPress={onActionPress}
    />,
  );

  fireEvent.press(screen.getByText('You are offline'));
  fireEvent.press(screen.getByTestId('test-bar-button'));

  expect(onActionPress.mock.calls).toEqual([[], []]);
});

test.each([
  [0, 8],
  [34, 34],
])('above an inset of %i the bar stands at %i', (bottom, offset) => {
  const insets = { top: 0, left: 0, right: 0, bottom };
  const wrapper = ({ children }: PropsWithChildren) => (
    <SafeAreaInsetsContext.Provider value={insets}>{children}</SafeAreaInsetsContext.Provider>
  );
  render(<Snackbar visible id="bar" message="Saved" style={{ bottom: 90 }} />, { wrapper });

  expect(screen.getByTestId('test-bar')).toHaveStyle({ bottom: offset });
  expect(screen.queryByRole('button')).toBeNull();

  screen.rerender(<Snackbar id="bar" message="Saved" />);
  expect(screen.queryByText('Saved')).toBeNull();
});
