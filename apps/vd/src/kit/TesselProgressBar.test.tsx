import { fireEvent, render, screen } from '@testing-library/react-native';
import { TesselProgressBar } from '@vd/kit/TesselProgressBar';
import { getAnimatedStyle } from 'react-native-reanimated';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const offset = () => {
  const [{ translateX }] = getAnimatedStyle(screen.getByTestId('progress-fill')).transform as [
    { translateX: number },
  ];
  return translateX;
};

test('the fill slides to its share, and on from where it is when that changes', () => {
  const { rerender } = render(<TesselProgressBar percentage={50} />);
  fireEvent(screen.getByRole('progressbar'), 'layout', {
    nativeEvent: { layout: { width: 300, height: 4 } },
  });
  jest.advanceTimersByTime(600);
  expect(offset()).toBe(-150);

  rerender(<TesselProgressBar percentage={100} />);
  jest.advanceTimersByTime(250);
  const halfway = offset();
  expect(halfway).toBeGreaterThan(-150);
  expect(halfway).toBeLessThan(0);
  rerender(<TesselProgressBar percentage={0} />);
  jest.advanceTimersByTime(600);
  expect(offset()).toBe(-300);
});
