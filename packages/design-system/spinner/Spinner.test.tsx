import { render, screen } from '@testing-library/react-native';
import { getAnimatedStyle } from 'react-native-reanimated';
import { Spinner } from './Spinner';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a spinner turns once a second in a box that no style changes', () => {
  render(<Spinner size="small" style={{ width: 99, margin: 4 }} />);
  const style = () => getAnimatedStyle(screen.getByTestId('tessel-spinner'));
  jest.advanceTimersByTime(1250);
  const [{ rotate }] = style().transform as [{ rotate: string }];
  expect(Math.abs(Number.parseFloat(rotate) - 90)).toBeLessThan(15);
  expect(style()).toMatchObject({ width: 24, height: 24, margin: 4, borderRadius: 12 });
});
