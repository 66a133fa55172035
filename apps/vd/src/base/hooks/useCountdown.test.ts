import { act, renderHook } from '@testing-library/react-native';
import { useCountdown } from './useCountdown';

test('the time goes on while the phone lets the app sleep', () => {
  jest.useFakeTimers();
  const { result } = renderHook(() => useCountdown(600));
  expect(result.current.left).toBe(600);

  jest.setSystemTime(Date.now() + 300_000);
  act(() => jest.advanceTimersByTime(1_000));
  expect(result.current.left).toBe(299);

  act(() => result.current.restart());
  expect(result.current.left).toBe(600);
});
