import { renderHook } from '@testing-library/react-native';
import { AccessibilityInfo, type GestureResponderEvent } from 'react-native';
import { pausePresses, pausing } from './pausePresses';
import { usePressPause } from './usePressPause';

test.each([
  [false, 399, true],
  [false, 400, false],
  [true, 0, false],
])('with a screen reader %p, a touch after %s ms is taken: %p', async (isOn, time, isTaken) => {
  jest.useFakeTimers();
  jest.mocked(AccessibilityInfo.isScreenReaderEnabled).mockResolvedValue(isOn);
  await pausePresses(400);
  jest.advanceTimersByTime(time);
  expect(pausing.onStartShouldSetResponderCapture?.({} as GestureResponderEvent)).toBe(isTaken);
});

test('a question takes no press before it can have been read, also in a sheet that comes with it', () => {
  jest.useFakeTimers();
  const isHeldUp = () => pausing.onStartShouldSetResponderCapture?.({} as GestureResponderEvent);
  const { unmount } = renderHook(() => usePressPause('Post?'));
  pausePresses(400);
  jest.advanceTimersByTime(699);
  expect(isHeldUp()).toBe(true);
  jest.advanceTimersByTime(1);
  expect(isHeldUp()).toBe(false);

  unmount();
  expect(isHeldUp()).toBe(true);
  jest.advanceTimersByTime(400);
  expect(isHeldUp()).toBe(false);
});
