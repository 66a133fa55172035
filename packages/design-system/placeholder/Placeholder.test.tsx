import { render, screen } from '@testing-library/react-native';
import { getAnimatedStyle } from 'react-native-reanimated';
import { Placeholder } from './Placeholder';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const opacity = () => getAnimatedStyle(screen.getByTestId('tessel-placeholder')).opacity;

test('a placeholder glows in cycles of two seconds', () => {
  render(<Placeholder />);
  expect(opacity()).toBe(0.5);
  for (const expected of [0.2, 0.5, 0.2]) {
    jest.advanceTimersByTime(1000);
    expect(opacity()).toBeCloseTo(expected, 1);
  }
});

test('a still placeholder is opaque', () => {
  render(<Placeholder animation="none" />);
  jest.advanceTimersByTime(700);
  expect(opacity() ?? 1).toBe(1);
});
