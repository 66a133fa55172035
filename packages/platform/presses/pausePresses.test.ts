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
  ['has read it', 700, 300, 700],
  ['knows it', 550, 300, 850],
  ['goes on pressing', 350, 350, 3150],
])(
  'who %s answers a question, first after %s ms, then every %s, at %s',
  (_, first, pace, expected) => {
    jest.mocked(AccessibilityInfo.isScreenReaderEnabled).mockResolvedValue(false);
    renderHook(() => usePressPause('Post?'));
    pausePresses(400); // of a sheet that comes with it
    let time = first;
    jest.advanceTimersByTime(first);
    while (isHeldUp()) {
      jest.advanceTimersByTime(pace);
      time += pace;
    }
    expect(time).toBe(expected);
  },
);

test('no press right behind an answer hits what lies beneath, and later ones do', () => {
  const { unmount } = renderHook(() => usePressPause('Post?'));
  jest.advanceTimersByTime(700);
  unmount();
  jest.advanceTimersByTime(399);
  expect(isHeldUp()).toBe(true);
  jest.advanceTimersByTime(1);
  expect(isHeldUp()).toBe(false);
});
