import { act, render, screen } from '@testing-library/react-native';
import { getAnimatedStyle } from 'react-native-reanimated';
import type { ReactTestInstance } from 'react-test-renderer';
import { FeedbackOverlay } from './FeedbackOverlay';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const opacityAfter = (time: number) => {
  act(() => jest.advanceTimersByTime(time));
  return getAnimatedStyle(screen.root as ReactTestInstance).opacity;
};

test('a badge fades after eight seconds, unless it is told to stay meanwhile', () => {
  render(<FeedbackOverlay text="Saved" animated />);
  expect(opacityAfter(7900)).toBe(1);
  expect(opacityAfter(700)).toBe(0);

  render(<FeedbackOverlay text="Saved" animated />);
  expect(opacityAfter(7900)).toBe(1);
  screen.rerender(<FeedbackOverlay text="Saved" />);
  expect(opacityAfter(2000)).toBe(1);
});
