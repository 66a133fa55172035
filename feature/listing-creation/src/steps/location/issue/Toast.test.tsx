/*
 * Checks with fake timers when the toast calls its owner back: once after its full time, and not
 * at all when it was hidden first.
 */
import { act, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { Toast } from './Toast';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a toast leaves by itself, unless its owner has hidden it', () => {
  const onDismiss = jest.fn();
  const toast = (visible: boolean) => (
    <Toast message="Sent" icon={<View />} visible={visible} onDismiss={onDismiss} />
  );
  const { rerender } = render(toast(true));
  // The default 3000 ms plus 300 ms of sinking make 3300, so one millisecond earlier nothing may
  // have happened.
  act(() => jest.advanceTimersByTime(3299));
  expect(onDismiss).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(1));
  expect(onDismiss).toHaveBeenCalledTimes(1);

  rerender(toast(false));
  expect(screen.queryByText('Sent')).toBeNull();
  // Shown and hidden again before its time is up, the toast must drop its timers, so the count
  // stays at one.
  rerender(toast(true));
  rerender(toast(false));
  act(() => jest.advanceTimersByTime(5000));
  expect(onDismiss).toHaveBeenCalledTimes(1);
});
