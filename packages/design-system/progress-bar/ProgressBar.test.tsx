import { fireEvent, render, screen } from '@testing-library/react-native';
import { getAnimatedStyle } from 'react-native-reanimated';
import { ProgressBar } from './ProgressBar';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const layOut = (width: number) =>
  fireEvent(screen.getByRole('progressbar'), 'layout', {
    nativeEvent: { layout: { width, height: 4 } },
  });
const share = () => {
  const [{ scaleX }] = getAnimatedStyle(screen.getByTestId('progress-fill')).transform as [
    { scaleX: number },
  ];
  return scaleX;
};

test('the fill glides to its share of the rail within 200 ms', () => {
  const { rerender } = render(<ProgressBar percentage={20} />);
  expect(share()).toBe(0);
  layOut(300);
  jest.advanceTimersByTime(250);
  expect(share()).toBeCloseTo(0.2);

  rerender(<ProgressBar percentage={150} />);
  jest.advanceTimersByTime(100);
  expect(share()).toBeGreaterThan(0.2);
  expect(share()).toBeLessThan(1);
  jest.advanceTimersByTime(150);
  expect(share()).toBe(1);
  expect(screen.getByRole('progressbar')).toHaveAccessibilityValue({ min: 0, max: 100, now: 100 });
});
