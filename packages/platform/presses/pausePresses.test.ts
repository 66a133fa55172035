import { renderHook } from '@testing-library/react-native';
import { AccessibilityInfo, type GestureResponderEvent } from 'react-native';
import { pausePresses, pausing } from './pausePresses';
import { usePressPause } from './usePressPause';

jest.useFakeTimers();
// The pauses of one test are over before the next.
beforeEach(() => jest.advanceTimersByTime(5000));

const isHeldUp = () => pausing.onStartShouldSetResponderCapture?.({} as GestureResponderEvent);

test.each([
  [false, 399, true],
  [false, 400, false],
  [true, 0, false],
])('with a screen reader %p, a touch after %s ms is held up: %p', async (isOn, time, expected) => {
  jest.mocked(AccessibilityInfo.isScreenReaderEnabled).mockResolvedValue(isOn);
  await pausePresses(400);
  jest.advanceTimersByTime(time);
  expect(isHeldUp()).toBe(expected);
});

test.each([
  [700, 700],
  [600, 1200],
  [350, 3150],
])('who presses every %s ms answers a question after %s ms', (pace, expected) => {
  jest.mocked(AccessibilityInfo.isScreenReaderEnabled).mockResolvedValue(false);
  renderHook(() => usePressPause('Post?'));
  pausePresses(400); // of a sheet that comes with it
  let time = 0;
  do {
    jest.advanceTimersByTime(pace);
    time += pace;
  } while (isHeldUp());
  expect(time).toBe(expected);
});

test('no press right behind an answer hits what lies beneath, and later ones do', () => {
  const { unmount } = renderHook(() => usePressPause('Post?'));
  jest.advanceTimersByTime(700);
  unmount();
  jest.advanceTimersByTime(399);
  expect(isHeldUp()).toBe(true);
  jest.advanceTimersByTime(1);
  expect(isHeldUp()).toBe(false);
});
