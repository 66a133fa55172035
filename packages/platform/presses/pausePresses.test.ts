import { AccessibilityInfo, type GestureResponderEvent } from 'react-native';
import { pausePresses, pausing } from './pausePresses';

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
